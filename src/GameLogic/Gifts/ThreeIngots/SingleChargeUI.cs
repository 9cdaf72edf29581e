/*
 * Builds a row for each tier and one for the big prize from SingleChargeActData. It does so again
 * when that data changes or the shop's does, as the price in a row's title is looked up by GoodID.
 * Claims go out through WelfareNetMgr, and the rows follow once new data raises the event.
 */
using ResDef;

namespace Q9Game;

/// <summary>Lists the rewards for certain purchases, and the big prize for making all of them.</summary>
public sealed class SingleChargeUI() : WelfareWindow(activity: null)
{
    [Child] private RowList<TierRow> m_rows;
    [Child] private TierRow m_bigPrize;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override int[] Events => [IWelfareUI_Event.OnSingleChargeDataChange, IShopLogicEvent_Event.OnShopDataChange];

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    /// <summary>
    /// Without an entry for the activity the end time is 0.
    /// </summary>
    protected override void BindMemberProperty() =>
        m_banner.CountTo(ActivityDataMgr.Instance.GetActivityEntry(ActivityType.ACTIVITY_TYPE_SINGLE_CHARGE)?.EndTime ?? 0);

    protected override void Refresh()
    {
        var data = Data.SingleChargeActData;
        // The waiting text and action lead a player who hasn't bought the goods to the top-up.
        m_rows.SetItems(data.Tiers, (row, tier) => row.ShowTier(new(
            G.R(TextDefine.ID_LABEL_SINGLE_CHARGE_TIER, Offers.PriceText(tier.GoodID)), tier.BootyAwardList,
            Tier.StateOf(data.IsTaken(tier.GoodID), data.CheckIsFinish(tier.GoodID), TierState.Open), () => Net.SingleChargeAwardReq(tier.GoodID))
        {
            WaitingText = TextDefine.ID_LABEL_WELFARE_TOTALCHARG_GOCHARG, WaitingAction = Offers.OpenTopUp,
            ShowRewards = rewards => rewards.SetSlots(tier.BootyAwardList.Awards(), (slot, award) =>
            {
                slot.ShowAward(award, data.IsTaken(tier.GoodID));
                slot.Twinkles = data.CheckIsFinish(tier.GoodID);
            }),
        }));
        // Hides the row for a missing prize and for one without items. The null check below is
        // still needed, as the row can't be filled without a prize.
        m_bigPrize.Show(data.BigPrize is { AwardItemCnt: > 0 });
        if (data.BigPrize is not { } prize)
            return;

        var state = Tier.StateOf(data.BigAwardIsGet, data.CheckBigAwardGetAward());
        // With two of three goods bought, the progress is (2, 3) and the prize can't be claimed
        // yet.
        m_bigPrize.ShowTier(new(G.R(TextDefine.ID_LABEL_SINGLE_CHARGE_ALL), prize, state, Net.SingleChargeBigAwardReq)
        {
            Progress = (data.GetCurGetNum(), data.Tiers.Length),
        });
    }
}
