namespace Q9Game;

/// <summary>Scratch tickets as rewards for topping up today. Only the first reward of each sum is shown.</summary>
public sealed class QYSHCumulativeRechargeUI : QYSHTiersUI
{
    public override ModalType GetModalType() => ModalType.NormalType;

    protected override IEnumerable<Tier> Tiers => Data.GetCurrDayScratchTicketChargeCfg().Select(static tier => new Tier(
        G.R(TextDefine.ID_LABEL_QYSH_CUMULATIVE_RECHARGE_NUM, tier.ChargeMoney),
        tier.BootyList.Awards().Take(1).ToAwardList(),
        Data.GetChargeState(tier.ChargeMoney),
        () => QYSHNetMgr.Instance.ScratchTicketChargeAwardReq((uint)tier.ChargeMoney)) { Progress = ((int)Data.Scratch.TotalChargeMoney, tier.ChargeMoney) });
}
