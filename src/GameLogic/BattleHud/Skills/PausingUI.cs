namespace Q9Game;

/// <summary>
/// A window that serves a battle again and again. The battle stands still while it is seen, and each time it goes it lets go
/// of all it holds.
/// </summary>
public abstract class PausingUI : UIWindow
{
    private bool m_isPausing;

    protected virtual bool PausesBattle => true;

    public override bool IsFixedUI() => true;

    protected override void BindMemberProperty() => m_ignoreStackTopShow = true;

    protected override void OnVisible() => Pause(PausesBattle);

    protected override void OnHidden() => Leave();

    protected override void OnDestroy() => Leave();

    protected abstract void ReleaseResrouces();

    private void Leave()
    {
        Pause(false);
        ReleaseResrouces();
    }

    private void Pause(bool isPause)
    {
        if (m_isPausing == isPause) return;
        m_isPausing = isPause;
        BattleSys.Instance.IsPause = isPause;
    }
}
