/*
 * Holds the last server messages about video rewards and derives limits, cooldowns and claimed
 * boxes from them. Settings and the player's watch data arrive separately, so the queries must
 * cope with settings that have no watch data yet. Each update stores its message first and then
 * raises UI events, whose listeners read the new state back. Logging out drops everything, so the
 * next role starts empty.
 */
using net;

namespace Q9Game;

/// <summary>Data of the video rewards: the reward of each video, how many are left today, and the boxes for watching several.</summary>
public sealed class AdPlatformDataMgr : BaseLogicSys<AdPlatformDataMgr>
{
    private readonly Dictionary<(long Type, byte SubType), CSAdVideoWatchAwardCfgEntry> m_adPlatformConfigDict = [];
    private CSNotifyAdVideoData? m_adVideoData;

    public List<CSAdVideoProgressAwardCfgEntry> m_adPlaAwardProConfigList { get; private set; } = [];

    public IEnumerable<CSAdVideoWatchAwardCfgEntry> Videos => m_adPlatformConfigDict.Values;

    /// <summary>Number of watched videos, which opens the boxes.</summary>
    public uint Progress => m_adVideoData?.Progress ?? 0;

    public override void OnRoleLogout()
    {
        m_adPlatformConfigDict.Clear();
        // Replaced rather than cleared, so a list that a caller still holds keeps its entries.
        m_adPlaAwardProConfigList = [];
        m_adVideoData = null;
    }

    public void UpdateAdPlatConfig(CSNotifyAdVideoWatchAwardCfg cfg)
    {
        m_adPlatformConfigDict.Clear();
        // Type and subtype together identify a video. If a pair occurs twice, TryAdd keeps the
        // first entry.
        foreach (var entry in cfg.CfgList)
            m_adPlatformConfigDict.TryAdd((entry.AdType, entry.AdSubType), entry);

        GameEvent.Get<IWelfareUI>().UpdateAdVideoAwardUIData();
    }

    public void UpdateAdPlaAwardProConfig(CSNotifyAdVideoProgressAwardCfg cfg)
    {
        m_adPlaAwardProConfigList = cfg.CfgList;
        GameEvent.Get<IWelfareUI>().UpdateAdVideoPgAwardUIData();
    }

    public void UpdateAdPlaData(CSNotifyAdVideoData data)
    {
        m_adVideoData = data;
        GameEvent.Get<IAdPlatformUI>().OnAdPlatDataUpdate();
        GameEvent.Get<IWelfareUI>().UpdateAdVideoPgAwardUIData();
    }

    /// <summary>
    /// Before the player's data arrives this is 0, so nothing can be watched. With data but no
    /// entry for the video, the full limit remains: a limit of 5 gives 5, and after 2 views 3.
    /// </summary>
    public int GetRemainAdCount(CSAdVideoWatchAwardCfgEntry video) =>
        m_adVideoData is null ? 0 : video.DailyWatchNum - (GetWatchData(video)?.DailyWatchCnt ?? 0);

    /// <summary>Whether the cooldown of this type of video is still running.</summary>
    /// <param name="isShowTip">Whether the player is told the remaining seconds.</param>
    public bool IsCd(CSAdVideoWatchAwardCfgEntry video, bool isShowTip)
    {
        // Unknown data counts as a running cooldown, and no tip is shown for it.
        if (m_adVideoData is null)
            return true;

        if (GetWatchData(video) is not { LastWatchTime: not 0 } last)
            return false;

        // Watched at second 1000 with a cooldown of 60, the video has 15 seconds left at 1045 and
        // is ready at exactly 1060.
        var remain = last.LastWatchTime + (long)video.WatchCD - TimeUtil.GetServerSeconds();
        if (remain > 0 && isShowTip)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_VIDEO_READY_IN, remain);

        return remain > 0;
    }

    /// <summary>Whether the daily limit is reached.</summary>
    public bool IsUsedUp(CSAdVideoWatchAwardCfgEntry video) => GetWatchData(video)?.DailyWatchCnt >= video.DailyWatchNum;

    /// <summary>
    /// A box counts as taken only once its entry has an award time; an entry with time 0 is still
    /// unclaimed.
    /// </summary>
    public bool IsBoxTaken(uint progress) =>
        m_adVideoData is { } data && data.ProgressAwardDataList.Any(box => box.Progress == progress && box.AwardTime != 0);

    private CSAdVideoWatchDataEntry? GetWatchData(CSAdVideoWatchAwardCfgEntry video) => m_adVideoData?.WatchDataList
        .FirstOrDefault(entry => entry.AdType == video.AdType && entry.AdSubType == video.AdSubType);
}
