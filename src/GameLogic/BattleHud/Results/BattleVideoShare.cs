using Engine;
using net;

namespace Q9Game;

/// <summary>Offers to share the video of the battle, if the host app has recorded one. Bound to a <c>BattleVideoShare</c> node of the template.</summary>
public sealed class BattleVideoShare : UIWindowWidget
{
    /// <summary>Shortest video that can be shared, in milliseconds.</summary>
    private const int c_shortestVideo = 3000;
    private const SharePlatformType c_videoPlatform = SharePlatformType.SHARE_PLATFORM_TYPE_DOUYIN;

    [Child] private RewardRow m_shareReward;
    private Button m_btnShareReward;
    private SceneObject m_goShareReward;
    private bool m_isGetSharedAward;

    /// <summary>Stops the recording and shows the button that shares it.</summary>
    public void OfferVideo()
    {
        var isRecorded = MiniGameNested.Instance.IsDyGame();
        Show(isRecorded);
        if (!isRecorded)
            return;

        var rewards = ShareDataMgr.Instance.GetPlatformEntry(c_videoPlatform)?.BootyList;
        m_shareReward.ShowRewards(rewards);
        m_goShareReward.SetActive(rewards is { AwardItemCnt: > 0 });
        MiniGameNested.Instance.DYStopRecord(static (_, _, _) => { });
    }

    protected override void BindMemberProperty() => m_btnShareReward.Clicked.Add(OnClickShareRewardBtn);

    protected override void RegisterEvent() =>
        AddUIEvent(IShareUI_Event.UpdateShareData, () => m_goShareReward.SetActive(m_goShareReward.ActiveSelf && !m_isGetSharedAward));

    /// <summary>Removes the question about messages that the sign-in window may still have registered for the next touch.</summary>
    protected override void OnDestroy() => MiniGameLib.OffTouchSubscribe(WXSubscribeDataMgr.Instance.OnWXTouch);

    private void OnClickShareRewardBtn()
    {
        var activity = ShareDataMgr.Instance.CurShareActivityId;
        if (MiniGameNested.Instance.GetRecordDuration() < c_shortestVideo)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_DY_SHARE_RECORD_VIDEO_SHORT_TIMER);
        else
            MiniGameNested.Instance.DYShareRecordVideo((error, _) => OnShared(error, activity));
    }

    private void OnShared(string error, uint? activity)
    {
        if (!string.IsNullOrEmpty(error))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_DY_SHARE_RECORD_VIDEO_ERROR, error);
            return;
        }

        UISys.Mgr.ShowTipMsg(TextDefine.ID_DY_SHARE_RECORD_VIDEO_COMPLETE);
        if (activity is not { } id || m_isGetSharedAward)
            return;

        m_isGetSharedAward = true;
        ShareNetMgr.Instance.ShareSucceedRewardReq(id, c_videoPlatform);
    }
}
