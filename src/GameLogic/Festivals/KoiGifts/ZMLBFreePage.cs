/*
 * Turns each configured free gift into a tier, whose state ZMLBDataMgr works out from the opening
 * time and the times of earlier claims. Nothing is stored here, so the tiers follow that data
 * whenever they are read.
 */
using net;

namespace Q9Game;

/// <summary>A free gift for each of three days. Missed ones can't be claimed later.</summary>
public sealed class ZMLBFreePage() : TierPage(ZMLBDataMgr.FreeGift)
{
    protected override int[] Events => [IZMLBUI_Event.UpdateWeekendFreeGiftData];

    protected override IEnumerable<Tier> Tiers => ZMLBDataMgr.Instance.FreeGifts.Select(TierOf);

    protected override bool KeepsOrder => true;

    private static Tier TierOf(CSWeekendFreeGiftEntry day)
    {
        // DayNum counts from 1 but the check counts from 0: DayNum 1 asks for day 0, the day on
        // which the activity opens.
        var state = ZMLBDataMgr.Instance.CheckDayFreeGiftState(day.DayNum - 1);
        var rewards = day.BootyAwardList.SelectMany(static list => list.AwardItem).ToAwardList();
        var tierState = Tier.StateOf(state == GiftState.IsGet, state == GiftState.CanGet);
        return new(G.R(TextDefine.ID_LABEL_AWARD_DAY, day.DayNum), rewards, tierState, ZMLBNetMgr.Instance.WeekendGiftGetFreeAwardReq)
        {
            IsMissed = state == GiftState.OutOfDay,
            WaitingText = state switch
            {
                GiftState.Tomorrow => TextDefine.ID_LABEL_ZMLB_GET_AWARD_TOMORROW,
                GiftState.AfterTomorrow => TextDefine.ID_LABEL_ZMLB_GET_AWARD_AFTERTOMORROW,
                _ => TextDefine.ID_LABEL_ZMLB_GET_AWARD_OUTOFDATE,
            },
        };
    }
}
