using net;

namespace Q9Game;

/// <summary>Data of the activity that refunds a share of what is topped up. The share grows with the amount.</summary>
public sealed class XianYuHuiKuiDataMgr : Singleton<XianYuHuiKuiDataMgr>
{
    public CSNotifyReturnDiamondActConfig Cfg { get; set; } = new();

    public CSNotifyReturnDiamondActData Data { get; set; } = new();

    /// <summary>The highest threshold that the player has reached; 0 if none.</summary>
    public uint CurChargeRankValue => Thresholds.Where(money => money <= Data.ChargeRMB).DefaultIfEmpty().Max();

    /// <summary>The next threshold, or the last one if the player has reached them all.</summary>
    public uint NextChargeRankValue => Thresholds.Where(money => money > Data.ChargeRMB).DefaultIfEmpty(CurChargeRankValue).Min();

    /// <summary>Number of tickets earned, including claimed ones.</summary>
    public uint CanTakeAwardCnt => Cfg.AwardFeedbackTicketNeedDiamond == 0 ? 0 : Data.ChargeDiamond / Cfg.AwardFeedbackTicketNeedDiamond;

    private IEnumerable<uint> Thresholds => Cfg.RatioCfgList.Select(static step => step.ChargeMoney);
}
