using net;

namespace Q9Game;

/// <summary>The shadow plays (videos), and the boxes for how many were watched.</summary>
public sealed partial class WelfareDataMgr
{
    private static AdPlatformDataMgr Stage => AdPlatformDataMgr.Instance;

    public uint AdvideoProgressVal => Stage.Progress;

    /// <summary>The rarer the first reward, the later.</summary>
    public List<CSAdVideoWatchAwardCfgEntry> GetAdVideoWatchAwardCfgList() =>
        [.. Stage.Videos.OrderBy(static entry => BootyHelper.GetBootyBaseShowDataList(entry.BootyAwardList, true).FirstOrDefault()?.Quality)];

    public List<CSAdVideoProgressAwardCfgEntry> GetAdVideoPgAwardCfgList() => Stage.m_adPlaAwardProConfigList;

    /// <summary>1 for what is used up today, so that it comes last.</summary>
    public int GetWatchAwardDataSortVal(CSAdVideoWatchAwardCfgEntry entry) => IsCurAdVideoWatchMax(entry) ? 1 : 0;

    public bool IsCurAdVideoWatchMax(CSAdVideoWatchAwardCfgEntry entry) => Stage.IsUsedUp(entry);

    /// <summary>Where the last box stands; 0 without boxes.</summary>
    public uint GetAdVideoMaxPgValue() => Stage.m_adPlaAwardProConfigList.LastOrDefault()?.Progress ?? 0;

    public bool AdVideoPgBoxIsGet(uint progress) => Stage.IsBoxTaken(progress);

    public bool CanTakeBox(uint progress) => progress <= AdvideoProgressVal && !AdVideoPgBoxIsGet(progress);

    /// <param name="count">The boxes that can be taken.</param>
    public bool AdVideoStageIsNeedRed(out int count)
    {
        count = Stage.m_adPlaAwardProConfigList.Count(box => CanTakeBox(box.Progress));
        return count > 0;
    }
}
