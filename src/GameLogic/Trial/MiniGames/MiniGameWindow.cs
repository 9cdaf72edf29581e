namespace Q9Game;

/// <summary>A stage of the channel's games that is played in a window. The stage ends when the window does.</summary>
public abstract class MiniGameWindow : UIWindow
{
    private bool m_hasResult;

    public override bool IsFullScreen => true;

    public override bool IsFixedUI() => true;

    /// <summary>The stage's result has been told.</summary>
    public void Finish()
    {
        m_hasResult = true;
        Close();
    }

    protected abstract void TellGameOver(bool isWin, bool isRepeat);

    protected override void OnCreate() => GameEvent.Get<ICommUI>().CloseLoadingUI();

    protected override void OnDestroy()
    {
        if (!m_hasResult && GameClient.Instance.IsEntered) ChannelMiniGameEntrySys.Instance.OnGameEnd(false);
    }

    protected void ShowResult(bool isWin) =>
        GameEvent.Get<IChannelMiniGameUI>().ShowMiniGameResult(
            isWin, () => TellGameOver(isWin, false), () => ShowResult(true), () => TellGameOver(isWin, true));
}
