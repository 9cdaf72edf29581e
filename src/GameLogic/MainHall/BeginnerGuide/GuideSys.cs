using net;

namespace Q9Game;

/// <summary>The tutorial of a new role: starts it, and reports its end to the server and the channel.</summary>
public sealed class GuideSys : Singleton<GuideSys>
{
    private bool m_justFinishGuide;

    public bool HavePassGuide() => !PlotDataMgr.Instance.IsNewRoleNeedWatchPlot;

    public void GotoGuideChapter() => PlotDataMgr.Instance.StartEnterPlot();

    public void PassGuide() => GameClient.Instance.SendRequest<CSFinGuideReq, CSFinGuideRes>(null, _ =>
    {
        DZorLib.DealMessage(SdkMessage.GuideFinished, "");
        m_justFinishGuide = true;
    });

    /// <summary>Reports the first time that the home screen opens after the tutorial.</summary>
    public void GuideOverFirstOpenMainUI()
    {
        if (!m_justFinishGuide) return;
        m_justFinishGuide = false;
        DealMessageUtil.Instance.DealMessageFuc("GuideOverFirstOpenMainUI");
        DealMessageUtil.Instance.DealMessageKR("tutorial_completion");
    }
}
