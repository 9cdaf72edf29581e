/*
 * Shows one video of the list and starts it on a tap. Init draws the row from the settings and the
 * player's data, and the button handler uses the entry stored there. A tap is reported to the
 * server first, then the daily limit and the cooldown decide whether the video is shown.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>A video in the list, with its remaining views for today and its reward.</summary>
public sealed class AdVideoStageItem : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    private Button m_btnWatch;
    private ZorText m_textLimit;
    private SceneObject m_goDone, m_goPlay;
    private CSAdVideoWatchAwardCfgEntry? m_entry;

    public void Init(CSAdVideoWatchAwardCfgEntry entry)
    {
        m_entry = entry;
        var isUsedUp = WelfareDataMgr.Instance.IsCurAdVideoWatchMax(entry);
        m_rewards.ShowRewards(entry.BootyAwardList, isUsedUp);
        m_textLimit.Text = G.R(TextDefine.ID_LABEL_VIDEO_TODAY, AdPlatformDataMgr.Instance.GetRemainAdCount(entry), entry.DailyWatchNum);
        m_btnWatch.Enable(!isUsedUp);
        m_goDone.SetActive(isUsedUp);
        // The play mark needs both a view left and a build or platform with videos.
        m_goPlay.SetActive(!isUsedUp && AdDataMgr.HasVideos);
    }

    protected override void BindMemberProperty()
    {
        m_btnWatch.Clicked.Add(OnClickWatchBtn);
        // Set once at binding, as the label doesn't depend on the entry. Inactive children are
        // searched too, so a hidden label is also found.
        if (!AdDataMgr.HasVideos)
            m_btnWatch.SceneObject.GetInChildren<ZorText>(includeInactive: true)!.Text = G.R(TextDefine.ID_LABEL_COMM_FREE);
    }

    private void OnClickWatchBtn()
    {
        if (m_entry is not { AdSubType: var video } entry)
            return;

        // Sent even if no video follows, as the server only uses it for statistics.
        WelfareNetMgr.Instance.AdVideoStartInfoReq(entry.AdType, video);
        // The limit comes before the cooldown, so a used up video gets the tip about tomorrow
        // rather than a countdown. IsCd shows its own tip, which is why there is no further
        // branch.
        if (AdPlatformDataMgr.Instance.GetRemainAdCount(entry) < 1)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_AD_TOMO_COMEW);
        else if (!AdPlatformDataMgr.Instance.IsCd(entry, isShowTip: true))
            AdDataMgr.Instance.ShowAd(AdType.AD_TYPE_VIDEO, AdDataMgr.MakeExtraParam(AdType.AD_TYPE_VIDEO, video), isShowTime: true);
    }
}
