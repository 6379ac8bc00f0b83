namespace LarderLane;

/// <summary>The colours of a curved runway, as places in the common palette.</summary>
sealed record RunwayPaint(Vector2 Deck, Vector2 DeckOther, Vector2 Stripe, Vector2 Rail, Vector2 RailOther, Vector2 Below)
{
    const float Columns = 16, Lines = 32;

    public static readonly RunwayPaint Harbour = new(Cell(7, 6), Cell(4, 6), Cell(0, 0), Cell(2, 0), Cell(11, 0), Cell(6, 6));
    public static readonly RunwayPaint West = new(Cell(12, 10), Cell(13, 10), Cell(0, 0), Cell(2, 0), Cell(0, 1), Cell(14, 10));

    public static Vector2 Cell(int column, int line) => new((column + 0.5f) / Columns, (line + 0.5f) / Lines);
}
