using net;

namespace Q9Game;

/// <summary>Rewards for certain purchases, and a big prize for making all of them.</summary>
public sealed class SingleChargeActData
{
    private CSNotifySingleChargeData? m_data;

    public CSSingleChargeConfigEntry[] Tiers { get; private set; } = [];

    public CSBootyAwardList? BigPrize { get; private set; }

    public bool BigAwardIsGet => m_data is { GetBigPrizeAwardTime: not 0 };

    public void UpdateActCfg(CSNotifySingleChargeConfig cfg)
    {
        Tiers = [.. cfg.CfgList];
        BigPrize = cfg.BigPrizeCfg.BootyAwardList;
        GameEvent.Get<IWelfareUI>().OnSingleChargeDataChange();
    }

    public void UpdateActData(CSNotifySingleChargeData data)
    {
        m_data = data;
        GameEvent.Get<IWelfareUI>().OnSingleChargeDataChange();
    }

    /// <summary>Whether the player has bought these goods.</summary>
    public bool CheckIsFinish(int goodId) =>
        m_data is { } data && data.GoodsList.Any(goods => goods.GoodID == goodId && goods.ChargeTimes > 0);

    public bool IsTaken(int goodId) => m_data is { } data && data.AwardList.Any(award => award.GoodID == goodId && award.Times > 0);

    /// <summary>How many of the purchases the player has made.</summary>
    public int GetCurGetNum() => Tiers.Count(tier => CheckIsFinish(tier.GoodID));

    /// <summary>Whether the big prize can be claimed.</summary>
    public bool CheckBigAwardGetAward() => BigPrize is { AwardItemCnt: > 0 } && !BigAwardIsGet && GetCurGetNum() >= Tiers.Length;

    public bool CheckHasRedNode() => Tiers.Any(tier => CheckIsFinish(tier.GoodID) && !IsTaken(tier.GoodID)) || CheckBigAwardGetAward();

    public void Clear()
    {
        Tiers = [];
        BigPrize = null;
        m_data = null;
    }
}
