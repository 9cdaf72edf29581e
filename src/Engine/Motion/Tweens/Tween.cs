namespace Engine;

/// <summary>
/// A movement that was started, to say more about it: <c>Tweens.Move(node, place, 0.5f).Eased(Ease.OutQuad).Then(Close)</c>.
/// Once it has ended all this does nothing, so the value may be kept.
/// </summary>
/// <param name="Id">Above 0; 0 is no tween.</param>
public readonly record struct Tween(int Id)
{
    public bool IsRunning => Tweens.Find(Id) is not null;

    public Tween Eased(Ease ease)
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.Ease = ease;
        }

        return this;
    }

    /// <summary>Waits first; the starting value is taken when the wait is over.</summary>
    public Tween After(float seconds)
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.Delay = seconds;
        }

        return this;
    }

    /// <summary>Starts over after each round; 0 rounds are endless.</summary>
    public Tween Loop(int rounds = 0) => Repeat(rounds, false);

    /// <summary>Goes there and back in twice the time; 0 rounds are endless.</summary>
    public Tween PingPong(int rounds = 0) => Repeat(rounds * 2, true);

    /// <summary>Runs on while the game's time stands still.</summary>
    public Tween Unscaled()
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.IsUnscaled = true;
        }

        return this;
    }

    /// <summary>Calls when the movement begins, after its delay.</summary>
    public Tween OnStart(Action action)
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.Started = action;
        }

        return this;
    }

    /// <summary>Calls after every step with the way done, from 0 to 1 as the easing bends it.</summary>
    public Tween OnStep(Action<float> action)
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.Stepped = action;
        }

        return this;
    }

    /// <summary>Calls when it has arrived; never when it was cancelled.</summary>
    public Tween Then(Action action)
    {
        if (Tweens.Find(Id) is { } run)
        {
            run.Completed = action;
        }

        return this;
    }

    public void Cancel() => Tweens.Cancel(Id);

    private Tween Repeat(int rounds, bool turnsBack)
    {
        if (Tweens.Find(Id) is { } run)
        {
            (run.Rounds, run.TurnsBack) = (rounds, turnsBack);
        }

        return this;
    }
}
