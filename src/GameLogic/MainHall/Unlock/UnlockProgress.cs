namespace Q9Game;

/// <summary>
/// A step of <see cref="UnlockUIController"/>, which opens one kind of window automatically. Its event handlers only store what is due
/// and call <see cref="RequestReCheck"/>.
/// </summary>
public abstract class UnlockProgress
{
    protected bool IsRunning => UnlockUIController.Instance.IsRunning(this);

    /// <summary>Registers the event handlers. Called once.</summary>
    public virtual void Init()
    {
    }

    public virtual void OnRoleLogout()
    {
    }

    /// <summary>Opens the window if it is due. The step ends when that window closes, or at once if none was opened.</summary>
    public abstract void StartProgress();

    protected static void RequestReCheck() => UnlockUIController.Instance.MakeDrity();

    /// <summary>
    /// Ends the step before its window closes. Does nothing if the step isn't running, because others open these windows too.
    /// </summary>
    protected void EndProgress() => UnlockUIController.Instance.OnProgressEnd(this);

    /// <summary>Restarts the step if it is running, because it has more to show.</summary>
    protected void RepeatProgress() => UnlockUIController.Instance.RepeatStep(this);
}
