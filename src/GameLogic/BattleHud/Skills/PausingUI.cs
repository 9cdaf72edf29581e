namespace Q9Game;

/// <summary>
/// A window that serves a battle again and again. The battle stands still while it is seen, and each time it goes it lets go
/// of all it holds.
/// </summary>
public abstract class PausingUI : UIWindow
{
    private Action? m_resume;

    protected virtual bool PausesBattle => true;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty() => m_ignoreStackTopShow = true;

    protected override void OnVisible() => m_resume = PausesBattle ? HoldPause() : null;

    protected override void OnHidden() => Leave();

    protected override void OnDestroy() => Leave();

    protected abstract void ReleaseResrouces();

    private void Leave()
    {
        m_resume?.Invoke();
        ReleaseResrouces();
    }
}
