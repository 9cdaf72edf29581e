/*
 * Requests the tiers and the progress when it is created, and lists the tiers of Data.TopUps
 * whenever either arrives. Claiming and going to the top-up both check first that the activity is
 * open, because the page can stay on screen past its end.
 */
using ResDef;

namespace Q9Game;

/// <summary>Rewards for the total topped up during the event.</summary>
public sealed class TotalChargGiftUI() : TierPage(c_activity, TextDefine.ID_LABEL_WELFARE_TOTALCHARGE_RULE)
{
    private const ActivityType c_activity = ActivityType.ACTIVITY_TYPE_CHARGE_GIFT;

    protected override int[] Events => [IWelfareUI_Event.UpdataTotalChargeData];

    protected override IEnumerable<Tier> Tiers =>
        from tier in Data.TopUps.CumuChargeActEntryList
        select Data.TopUps.ToTier(tier, Claim, TierState.Open) with
        {
            Title = G.R(TextDefine.ID_LABEL_WELFARE_TOP_UP_JADE, tier.Need),
            WaitingText = TextDefine.ID_LABEL_WELFARE_TOTALCHARG_GOCHARG,
            WaitingAction = static () =>
            {
                if (CheckOpen())
                    Offers.OpenTopUp();
            },
            ClaimText = TextDefine.ID_LABEL_WELFARE_TOTALCHARG_REVEIVE,
        };

    /// <summary>
    /// Each answer raises UpdataTotalChargeData, so the page refreshes for both. Until then it
    /// shows what is already stored.
    /// </summary>
    protected override void OnCreate() => Net.RequestCumuCharge();

    /// <summary>
    /// The tier's required total names the tier in the request.
    /// </summary>
    private static void Claim(int need)
    {
        if (CheckOpen())
            Net.SendGetCumuChargeAwardReq(need);
    }

    private static bool CheckOpen() =>
        Offers.Check(ActivityDataMgr.Instance.IsActivtyOpen(c_activity), TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END_AWARD);
}
