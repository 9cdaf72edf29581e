namespace Q9Game;

/// <summary>Base of list cells that learn or upgrade an art. They play a sound when it is learned, and when the server refuses.</summary>
public abstract class WuXueRow : UILoopItemWidget
{
    private bool m_isWaiting;

    protected static void PlayRefusal() => AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundClick);

    protected void RequestLearning(uint wuxueId)
    {
        m_isWaiting = true;
        WuXueNetMgr.Instance.StudyWuXueReq(wuxueId);
    }

    protected void RequestUpgrade(uint wuxueId)
    {
        m_isWaiting = true;
        WuXueNetMgr.Instance.UpWuXueLvReq(wuxueId);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<bool>(IWuXueUI_Event.WuXueActiveResult, success => OnResult(success, isLearning: true));
        AddUIEvent<bool>(IWuXueUI_Event.WuXueLvUpResult, success => OnResult(success, isLearning: false));
    }

    private void OnResult(bool success, bool isLearning)
    {
        if (!m_isWaiting)
            return;

        m_isWaiting = false;
        if (!success)
            PlayRefusal();
        else if (isLearning)
            AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundWuXueActive);
    }
}
