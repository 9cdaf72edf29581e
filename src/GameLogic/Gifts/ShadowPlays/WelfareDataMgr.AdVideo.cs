using net;

namespace Q9Game;

/// <summary>The rewarded videos (shadow plays), and the boxes for the number of videos watched.</summary>
public sealed partial class WelfareDataMgr
{
    private static AdPlatformDataMgr AdVideos => AdPlatformDataMgr.Instance;

    public uint AdvideoProgressVal => AdVideos.Progress;

    /// <summary>Sorted by the quality of the first reward, the best last.</summary>
    public List<CSAdVideoWatchAwardCfgEntry> GetAdVideoWatchAwardCfgList() =>
        [.. AdVideos.Videos.OrderBy(static entry => BootyHelper.GetBootyBaseShowDataList(entry.BootyAwardList, isShowExp: true).FirstOrDefault()?.Quality)];

    public List<CSAdVideoProgressAwardCfgEntry> GetAdVideoPgAwardCfgList() => AdVideos.m_adPlaAwardProConfigList;

    /// <summary>Sort key: 1 for videos that can't be watched again today, which come last.</summary>
    public int GetWatchAwardDataSortVal(CSAdVideoWatchAwardCfgEntry entry) => IsCurAdVideoWatchMax(entry) ? 1 : 0;

    public bool IsCurAdVideoWatchMax(CSAdVideoWatchAwardCfgEntry entry) => AdVideos.IsUsedUp(entry);

    /// <summary>The number of videos for the last box; 0 without boxes.</summary>
    public uint GetAdVideoMaxPgValue() => AdVideos.m_adPlaAwardProConfigList.LastOrDefault()?.Progress ?? 0;

    public bool AdVideoPgBoxIsGet(uint progress) => AdVideos.IsBoxTaken(progress);

    public bool CanTakeBox(uint progress) => progress <= AdvideoProgressVal && !AdVideoPgBoxIsGet(progress);

    /// <param name="count">The number of boxes that can be claimed.</param>
    public bool AdVideoStageIsNeedRed(out int count)
    {
        count = AdVideos.m_adPlaAwardProConfigList.Count(box => CanTakeBox(box.Progress));
        return count > 0;
    }
}
