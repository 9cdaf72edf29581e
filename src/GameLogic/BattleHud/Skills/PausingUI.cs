namespace Q9Game;

/// <summary>Base of battle windows that are reused. Pauses the battle while visible and releases its resources when hidden.</summary>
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
