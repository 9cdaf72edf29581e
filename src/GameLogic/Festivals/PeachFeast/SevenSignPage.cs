/*
 * Turns each configured day into a card and decides what a tap on it does. Today's reward is
 * requested at once, while a missed day first goes through the confirmation window with its price.
 * Both ways end in the same request, and the page redraws when new sign data arrives.
 */
using net;

namespace Q9Game;

/// <summary>Rewards for the days of the Peach Feast. Missed days can be claimed for a price.</summary>
public sealed class SevenSignPage : GrowthPage
{
    [Child] private SignDays m_days;
    private ZorText m_textCurDay;

    protected override int[] Events => [IImmortalCelebrationUI_Event.OnImmortalCelebrationSignDataChanged];

    private static ImmortalCelebrationDataMgr Data => ImmortalCelebrationDataMgr.Instance;

    protected override void RefreshUI()
    {
        m_textCurDay.Text = G.R(TextDefine.ID_LABEL_COMM_CUR_DAY_NO, Data.ActSignCurrentDay);
        m_days.ShowDays(Data.SignDays.Select(DayOf), lastShowAll: true);
    }

    private static SignDay DayOf(CSXianJieActSignCfgEntry entry)
    {
        var day = entry.Days;
        // Fixed when the card is built, so the action below compares the clock again at the tap.
        // Day 3 is free until three full days after the opening time.
        var isLate = entry.Days < Data.ActSignCurrentDay;
        Action sign = () =>
        {
            // Shortly after midnight, yesterday's card is still shown as free.
            if (isLate || TimeUtil.GetServerSeconds() >= Data.ActOpenTime + (day * TimeUtil.DaySeconds))
                GameEvent.Get<IImmortalCelebrationUI>().ShowSignRetroActiveUI(day);
            else
                ImmortalCelebrationNetMgr.Instance.SendImmortalCelebrationSignReq(day);
        };
        // Only the first reward list is shown; a day without one gets an empty list instead of
        // null.
        var rewards = entry.BootyAwardList.FirstOrDefault() ?? new();
        // A day that is claimed or still to come gets no action.
        return new(day, rewards, Data.IsSignAwarded(day), Data.CanSign(day) ? sign : null, isLate) { ShowsDetailsOnTap = true };
    }
}
