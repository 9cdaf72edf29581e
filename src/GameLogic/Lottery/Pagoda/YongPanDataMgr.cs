using net;
using ResDef;

namespace Q9Game;

/// <summary>The prize pagoda: its floors, the player's floor, and the boxes for completed climbs.</summary>
public sealed class YongPanDataMgr : DataCenterModule<YongPanDataMgr>
{
    public CSNotifyPeakActCfg? YongPanCfg { get; private set; }

    public CSNotifyPeakActData? YongPanData { get; private set; }

    /// <summary>The prizes of all floors.</summary>
    public CSPeakRewardCfgEntry[] Slots { get; private set; } = [];

    public CSPeakSuperAwardCfgEntry[] Boxes { get; private set; } = [];

    /// <summary>Server time of the next free draw.</summary>
    public long FreeAt { get; private set; }

    /// <summary>The first slot of the highest floor, whose prize the player can choose.</summary>
    public CSPeakRewardCfgEntry? TopSlot => Slots.MaxBy(static slot => slot.DangWei);

    public bool IsRed => YongPanData is { } state && (IsFreeDue || Boxes.Any(box => box.Rounds > 0 && state.Rounds >= box.Rounds && !IsTaken(box)));

    private bool IsFreeDue => FreeAt <= TimeUtil.GetServerSeconds() && ActivityDataMgr.Instance.IsActivtyOpen(ActivityType.ACTIVITY_TYPE_PEAK_ACT);

    public void UpdateYongPanCfgs(CSNotifyPeakActCfg push)
    {
        YongPanCfg = push;
        Slots = [.. push.CfgList.Where(static slot => slot.DangWei > 0)];
    }

    public void UpdateYongPangRoundsCfg(CSNotifyPeakActRoundsCfg push) => Boxes = [.. push.CfgList];

    public void UpdateYongPanDatas(CSNotifyPeakActData push)
    {
        YongPanData = push;
        FreeAt = TimeUtil.GetServerSeconds() + push.FreeResetTime;
        GameEvent.Get<IWelfareUI>().UpdateYongPanData();
    }

    /// <summary>The slot with this number, also if it lies on no floor and only names a prize; null if there is none.</summary>
    public CSPeakRewardCfgEntry? GetRewardIDByOrderID(long awardNo) => YongPanCfg?.CfgList.Find(slot => slot.AwardNO == awardNo);

    public bool IsTaken(CSPeakSuperAwardCfgEntry box) => YongPanData is { } state && state.RoundAwardList.Contains(box.Rounds);

    /// <summary>The slot's prize: for the top slot the chosen one, else the first.</summary>
    public CSPeakActOptionalBootyCfgEntry? PrizeOf(CSPeakRewardCfgEntry? slot)
    {
        var options = slot?.OptionalBootyCfgList ?? [];
        var chosen = slot == TopSlot && YongPanData?.OptionalBootyList is [var choice, ..] ? choice.BootyID : 0;
        return options.Find(option => option.BootyID == chosen) ?? options.FirstOrDefault();
    }

    public override void OnRoleLogout()
    {
        YongPanCfg = null;
        YongPanData = null;
        Slots = [];
        Boxes = [];
        FreeAt = 0;
    }
}
