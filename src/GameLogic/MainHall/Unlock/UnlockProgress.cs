namespace Q9Game;

/// <summary>
/// A step of <see cref="UnlockUIController"/>: a kind of window that opens by itself. Its events only remember what is due
/// and ask for another round.
/// </summary>
public abstract class UnlockProgress
{
    protected bool IsRunning => UnlockUIController.Instance.IsRunning(this);

    /// <summary>Binds the events, once.</summary>
    public virtual void Init()
    {
    }

    public virtual void OnRoleLogout()
    {
    }

    /// <summary>Opens the window when it is due. The step ends with that window at the latest, and at once without one.</summary>
    public abstract void StartProgress();

    protected static void RequestReCheck() => UnlockUIController.Instance.MakeDrity();

    /// <summary>
    /// For a step that ends before its window does. While it doesn't run, this does nothing: its windows are opened by others too.
    /// </summary>
    protected void EndProgress() => UnlockUIController.Instance.OnProgressEnd(this);

    /// <summary>Starts the step anew, while it runs.</summary>
    protected void RepeatProgress() => UnlockUIController.Instance.Repeat(this);
}
