using ResDef;

namespace Q9Game;

/// <summary>Rewards for all that is spent during the event.</summary>
public sealed class LimitChargUI() : TierPage(null, TextDefine.ID_LABEL_WELFARE_LIMITCHARGE_RULE)
{
    protected override int[] Events => [IWelfareUI_Event.UpdataLimitChargeData];

    protected override IEnumerable<Tier> Tiers =>
        from tier in Data.LimitChargeList
        let spent = Data.GetCostNumByCurrencyType(tier.CumuMoneyType)
        let title = G.R(TextDefine.ID_LABEL_WELFARE_SPEND, tier.CumuMoneyNum, UICommonCfg.GetCurrencyName((CurrencyType)tier.CumuMoneyType))
        let state = Tier.StateOf(Data.GetIsAwardByCostLevel(tier), spent >= tier.CumuMoneyNum)
        select new Tier(title, tier.BootyAwardList, state, () => Claim(tier.CumuMoneyLevel))
        {
            Progress = (spent, tier.CumuMoneyNum),
            Icon = UICommonCfg.GetCurrencyIconName((CurrencyType)tier.CumuMoneyType),
        };

    protected override void Refresh()
    {
        base.Refresh();
        m_banner.CountTo(Data.CurCostActiveTime);
    }

    private static void Claim(int level)
    {
        var isOn = Data.CurCostActiveTime > TimeUtil.GetServerSeconds();
        if (Offers.Check(isOn, TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD)) Net.CumuConsumeAwardReq(level);
    }
}
