namespace LarderLane;

/// <summary>A page of the recipe book, which turns over the rings at its left.</summary>
public abstract class BookPage : Component
{
    public const float TURN_PAGE_TIME = 0.25f;

    protected const string Next = "RecipePage_Next", Previous = "RecipePage_Prev";

    /// <summary>"State" 0 turns the page away, 1 brings it back.</summary>
    public StateAnimator pageAnim = null!;

    Routine? _turn;

    /// <summary>A new turn forgets what the one before wanted to do at its end.</summary>
    protected void TurnPage(bool forward, Action? completion)
    {
        if (forward) SetAnimAtNextStart(false);
        else SetAnimAtPrevStart(false);
        _turn?.Stop();
        _turn = StartRoutine(DelayInvoke.start(completion, TURN_PAGE_TIME));
    }

    public void SetAnimAtNextStart(bool stop) => Begin(0, stop);
    public void SetAnimAtPrevStart(bool stop) => Begin(1, stop);

    void Begin(int way, bool stop)
    {
        pageAnim.Enabled = true;
        pageAnim.SetInteger("State", way);
        pageAnim.Update(0);
        if (stop) Rest(pageAnim.CurrentState.Name, 0);
    }

    /// <summary>Leaves the page where a turn begins or ends.</summary>
    protected void Rest(string turn, float at)
    {
        pageAnim.Enabled = true;
        pageAnim.Play(turn, at);
        pageAnim.Update(0);
        pageAnim.Enabled = false;
    }
}
