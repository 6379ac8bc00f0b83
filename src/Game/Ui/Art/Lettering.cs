namespace LarderLane;

/// <summary>
/// The ways in which the game writes: white letters with an ink outline on colour, brown ones without on cream.
/// </summary>
public static class Lettering
{
    static readonly Color brown = "5A3A2C", softBrown = "7A5A48";

    public static readonly TextStyle
        Huge = new() { Size = 75, Outline = 0.07f, Drop = 0.07f, FootColor = "F4FFE0" },
        Title = new() { Size = 56, Outline = 0.075f, Drop = 0.075f, FootColor = "FFF0C8" },
        Big = new() { Size = 43, Outline = 0.08f, Drop = 0.07f },
        Button = new() { Size = 33, Outline = 0.085f, Drop = 0.07f },
        Count = new() { Size = 28, Outline = 0.09f, Drop = 0.06f },
        Label = new() { Size = 23, Outline = 0.11f, Drop = 0.07f },
        Small = new() { Size = 19, Outline = 0.12f, Drop = 0.06f },
        Score = new() { Size = 59, Outline = 0.075f, Drop = 0.07f, FootColor = "FFE9B0" },
        Head = new() { Size = 28, Color = brown },
        Body = new() { Size = 22, Color = softBrown, Light = true, LineHeight = 1.25f };
}
