using net;

namespace Q9Game;

/// <summary>
/// Starts the opening story of a new role. Some channels have a mini-game in its place, whose end is reported to the server and the channel.
/// </summary>
public sealed class GuideSys : Singleton<GuideSys>
{
    private bool m_justFinishGuide;

    public bool HavePassGuide() => !PlotDataMgr.Instance.IsNewRoleNeedWatchPlot;

    /// <summary>Starts the story or the mini-game. Pop-ups that offer purchases stay hidden this first time.</summary>
    public void Begin()
    {
        WelfareDataMgr.Instance.ForceHideFirstTime = true;
        var isMiniGame = ChannelMiniGameEntrySys.Instance.GoToGuideGame();
        if (!isMiniGame)
            GotoGuideChapter();

        DealMessageUtil.Instance.DealMessageFuc(isMiniGame ? "Mini_Game_enter_game" : "Mini_Game_skip");
    }

    public void GotoGuideChapter() => PlotDataMgr.Instance.StartEnterPlot();

    /// <summary>Reports that the player has passed the mini-game. Nothing reports the end of the opening story.</summary>
    public void PassGuide() => GameClient.Instance.SendRequest<CSFinGuideReq, CSFinGuideRes>(null, _ =>
    {
        DZorLib.DealMessage(SdkMessage.GuideFinished, "");
        m_justFinishGuide = true;
    });

    /// <summary>Reports the first time that the home screen opens after the mini-game.</summary>
    public void GuideOverFirstOpenMainUI()
    {
        if (!m_justFinishGuide)
            return;

        m_justFinishGuide = false;
        DealMessageUtil.Instance.DealMessageFuc("GuideOverFirstOpenMainUI");
        DealMessageUtil.Instance.DealMessageKR("tutorial_completion");
    }
}
