/*
 * Shows one row per charge tier, which compares the diamonds topped up with NeedDiamond. Each item
 * box of a tier fills one reward slot: a choice box shows the player's pick and opens
 * PropSelectUI, another box shows its first offer. Claims and picks go to the server through
 * ThreeDayNetMgr, and the page redraws on OnThreeDayActDataUpdate.
 */
using net;

namespace Q9Game;

/// <summary>Rewards for topping up during the event. The player chooses some of them.</summary>
public sealed class ThreeDayActChargePage : GrowthPage
{
    [Child] private RowList<TierRow> m_list;

    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    /// <summary>
    /// The rewards argument is null because ShowRewards fills the slots itself, which lets each
    /// slot know its box.
    /// </summary>
    protected override void RefreshUI() => TierRow.FillSteadily(m_list, Data.ChargeTiers.Select(static tier => Tier.ForCount(
        G.R(TextDefine.ID_LABEL_WELFARE_TOP_UP_JADE, tier.NeedDiamond), Data.GetChargeDiamond(), tier.NeedDiamond, null,
            Data.IsGetChargeAwardByDangWei(tier.DangWei),
        () => ThreeDayNetMgr.Instance.ThreeDayActChargeAwardReq(tier.DangWei)) with
    {
        ShowsSurplus = true,
        ShowRewards = slots => slots.SetSlots(BoxesOf(tier), (slot, box) => ShowBox(slot, tier, box)),
    }));

    /// <summary>
    /// OfType skips nulls, so an ID without a box configuration leaves no slot: if only ID 2 of 1,
    /// 2 and 3 lacks one, two slots are filled.
    /// </summary>
    private static IEnumerable<CSThreeDayActItemBoxConfigEntry> BoxesOf(CSThreeDayActChargeConfigEntry tier) =>
        tier.ItemBoxList.Select(Data.GetBoxConfigByID).OfType<CSThreeDayActItemBoxConfigEntry>();

    private static void ShowBox(RewardSlot slot, CSThreeDayActChargeConfigEntry tier, CSThreeDayActItemBoxConfigEntry box)
    {
        var isChoice = box.ItemBoxType == ThreeDayDataMgr.ChoiceBox;
        var isTaken = Data.IsGetChargeAwardByDangWei(tier.DangWei);
        var offers = box.BootyData;
        var chosen = Data.GetDiyBootyID(tier.DangWei, box.ItemBoxID);
        // In a plain box the first offer matches at once. In a choice box only the chosen BootyID
        // matches, so award stays null until there is a pick.
        var award = offers.FirstOrDefault(offer => !isChoice || offer.BootyID == chosen)?.BootyAwardList.FirstAward();
        // A claimed choice box with a known pick looks like a plain one. Otherwise the flag for
        // ShowChoice is true only if a pick is missing and the tier can be claimed: at NeedDiamond
        // 100, it is set from 100 diamonds on, not at 99.
        if (!isChoice || (isTaken && award is not null))
            slot.ShowAward(award, isTaken);
        else
            slot.ShowChoice(award, award is null && !isTaken && Data.GetChargeDiamond() >= tier.NeedDiamond, Choose);

        // The choice also opens for a claimed tier. The server then refuses the change, and says why.
        if (isChoice)
            slot.SetCallBack(_ => Choose());

        // No offer is marked at first, also if the player has chosen one before.
        void Choose() => PropSelectUI.Open(chosen: 0, [.. offers.Select(static offer => new PropSelectData((uint)offer.BootyID, offer.BootyAwardList))],
            id => ThreeDayNetMgr.Instance.ThreeDayActChangeBootyReq(tier.DangWei, box.ItemBoxID, (int)id), TextDefine.ID_LABEL_THREEDAY_NOSELET_HINT,
            closesBeside: false);
    }
}
