namespace Engine;

/// <summary>
/// Handle for the settings of a running tween: <c>Tweens.MoveLocal(node, place, 0.5f).Eased(Ease.OutQuad).Then(Close)</c>. Once the tween has ended
/// its methods do nothing, so the handle may be kept.
/// </summary>
/// <param name="Id">Above 0; 0 is no tween.</param>
public readonly record struct Tween(int Id)
{
    /// <summary>Dummy that receives the settings of tweens that have already ended.</summary>
    private static readonly TweenRun s_ended = new();

    public bool IsRunning => Tweens.Find(Id) is not null;

    private TweenRun Run => Tweens.Find(Id) ?? s_ended;

    /// <summary>Sets how the movement speeds up and slows down; by default it is linear.</summary>
    public Tween Eased(Ease ease)
    {
        Run.Ease = ease;
        return this;
    }

    /// <summary>Waits first; the starting value is taken when the wait is over.</summary>
    public Tween After(float seconds)
    {
        Run.Delay = seconds;
        return this;
    }

    /// <summary>Starts over after each round; 0 rounds are endless.</summary>
    public Tween Loop(int rounds = 0) => Repeat(rounds, turnsBack: false);

    /// <summary>Moves to the end and back, in twice the time; 0 rounds are endless.</summary>
    public Tween PingPong(int rounds = 0) => Repeat(rounds * 2, turnsBack: true);

    /// <summary>Runs in real time, also while the game is paused.</summary>
    public Tween Unscaled()
    {
        Run.IsUnscaled = true;
        return this;
    }

    /// <summary>Calls the action after every step with the eased progress, from 0 to 1.</summary>
    public Tween OnStep(Action<float> action)
    {
        Run.Stepped = action;
        return this;
    }

    /// <summary>Calls the action when the tween is complete; never when it was cancelled.</summary>
    public Tween Then(Action action)
    {
        Run.Completed = action;
        return this;
    }

    public void Cancel() => Tweens.Cancel(Id);

    private Tween Repeat(int rounds, bool turnsBack)
    {
        Run.Rounds = rounds;
        Run.TurnsBack = turnsBack;
        return this;
    }
}
