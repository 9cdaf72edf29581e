namespace Q9Game;

/// <summary>Base of the mini-games that are played in a window. If it closes without a result, the stage counts as lost.</summary>
public abstract class MiniGameWindow : UIWindow
{
    private bool m_hasResult;

    public override bool IsFullScreen => true;

    public override bool IsFixedUI() => true;

    /// <summary>Closes the window once the stage's result was reported.</summary>
    public void Finish()
    {
        m_hasResult = true;
        Close();
    }

    protected abstract void RaiseGameOver(bool isWin, bool isRepeat);

    protected override void OnCreate() => GameEvent.Get<ICommUI>().CloseLoadingUI();

    protected override void OnDestroy()
    {
        if (!m_hasResult && GameClient.Instance.IsEntered)
            ChannelMiniGameEntrySys.Instance.OnGameEnd(isSuccess: false);
    }

    /// <summary>Shows the result, unless the window has closed: the question whether to give up may be answered after the game's end.</summary>
    protected void ShowResult(bool isWin)
    {
        if (IsDestroyed)
            return;

        GameEvent.Get<IChannelMiniGameUI>().ShowMiniGameResult(
            isWin,
            closeAction: () => RaiseGameOver(isWin, isRepeat: false),
            jumpChallengeAction: () => ShowResult(isWin: true),
            repeatChallengeAction: () => RaiseGameOver(isWin, isRepeat: true));
    }
}
