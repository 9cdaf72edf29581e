using net;

namespace Q9Game;

/// <summary>The activity that gives back a share of what is topped up: the more, the larger the share.</summary>
public sealed class XianYuHuiKuiDataMgr : Singleton<XianYuHuiKuiDataMgr>
{
    public CSNotifyReturnDiamondActConfig Cfg { get; set; } = new();

    public CSNotifyReturnDiamondActData Data { get; set; } = new();

    /// <summary>The highest threshold that is reached, or 0.</summary>
    public uint CurChargeRankValue => Thresholds.Where(money => money <= Data.ChargeRMB).DefaultIfEmpty().Max();

    /// <summary>After the last, that one.</summary>
    public uint NextChargeRankValue => Thresholds.Where(money => money > Data.ChargeRMB).DefaultIfEmpty(CurChargeRankValue).Min();

    /// <summary>The tickets earned, with those that are taken.</summary>
    public uint CanTakeAwardCnt => Cfg.AwardFeedbackTicketNeedDiamond == 0 ? 0 : Data.ChargeDiamond / Cfg.AwardFeedbackTicketNeedDiamond;

    private IEnumerable<uint> Thresholds => Cfg.RatioCfgList.Take((int)Cfg.RatioCfgCnt).Select(static step => step.ChargeMoney);
}
