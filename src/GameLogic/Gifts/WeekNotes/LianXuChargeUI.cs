/*
 * Builds the page from the rows the server sent for one amount of diamonds. Refresh picks the
 * amount, fills the tabs and turns the rows into tiers: TotalOf for rewards that need a number of
 * days, DayOf for those of a single day; one row can yield both. Apart from its widgets the page
 * holds just the chosen amount and reads the rest from Data each time. A claim goes out through
 * Net and changes nothing here; the rows change when new data from the server raises
 * RefreshLianXuCharge.
 */
using net;

namespace Q9Game;

/// <summary>
/// "Notes of the week": two amounts of diamonds to buy on a day, with a tab for each. Every day has its own reward, which is lost with the
/// day, and the number of such days has rewards, too. Not to be confused with <see cref="SuccessiveDayChargeUI"/>.
/// </summary>
public sealed class LianXuChargeUI() : WelfarePage(activity: null, TextDefine.ID_LABEL_LIANXU_CHARGE_RULE_TIPS)
{
    [Child] private RowList<TierRow> m_rows;
    [Child] private RowList<SwitchTabItem> m_tabs;
    /// <summary>
    /// Null until a tab is tapped; until then Refresh takes the last amount in the server's order,
    /// or 0 if there are no rows.
    /// </summary>
    private int? m_diamond;

    protected override int[] Events => [IWelfareUI_Event.RefreshLianXuCharge];

    protected override void Refresh()
    {
        var chosen = m_diamond ?? Data.LianXuChargeTiers.LastOrDefault();
        if (Data.LianxuChargeEndTime != 0)
            m_banner.TimeLeft.CountTo(Data.LianxuChargeEndTime);

        m_tabs.SetItems(Data.LianXuChargeTiers, (tab, diamond) =>
        {
            tab.UpdateTabName($"{diamond}", setSizeDelta: false);
            tab.SetState(diamond == chosen);
            tab.SetRedNote(Data.CheckCanAwardByDiamond(diamond));
            tab.BindClickEvent(_ => SelectTier(diamond));
        });
        var rows = Data.GetLianXuChargeListByDiamond(chosen).OrderBy(static row => row.DayIdx);
        var totals = rows.Where(static row => row.DaysBootyAwardList.AwardItemCnt > 0).Select(TotalOf).OrderBy(static tier => tier.State).ToList();
        // False sorts before true: claimable days get (false, false) and come first, other
        // unclaimed ones (false, true), claimed ones (true, true). The sort is stable, so each
        // group stays in the order of its days.
        var days = rows
            .Where(static row => row.BootyAwardList.AwardItemCnt > 0)
            .Select(DayOf)
            .OrderBy(static day => (IsTaken(day), day.State != TierState.Claimable));
        // The rewards for a number of days stand above those of single days until they are claimed.
        TierRow.FillInOrder(m_rows, [.. totals.Where(static total => !IsTaken(total)), .. days, .. totals.Where(IsTaken)]);

        static bool IsTaken(Tier tier) => tier.State == TierState.Taken;
    }

    private static Tier TotalOf(CSLianXuChargeActCfgEntry row)
    {
        // With 3 days that reached the amount, a reward for 5 days shows 3 of 5 and can't be
        // claimed yet.
        var days = Data.CheckDaysByDiamond(row.Diamond);
        var state = Tier.StateOf(Data.CheckTotalHasAward(row.Diamond, row.DayIdx), days >= row.DayIdx);
        var title = G.R(TextDefine.ID_LABEL_WELFARE_LIANXU_CHARGE_TITLE, row.DayIdx);
        var tier = new Tier(title, row.DaysBootyAwardList, state, () => Net.LianXuAwardReq(isDaily: false, row.DayIdx, row.Diamond))
        {
            Progress = (days, row.DayIdx),
            WaitingText = TextDefine.ID_LABEL_ACHIEVE_GET,
            WaitingAction = () => UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_LIANXU_CHARGE_CAN_GET, row.DayIdx),
        };
        return tier.WithoutOldProgress;
    }

    private static Tier DayOf(CSLianXuChargeActCfgEntry row)
    {
        var state = Tier.StateOf(Data.CheckDailyHasAward(row), Data.CheckDayCanAward(row));
        var tier = new Tier(row.DangweiDesc, row.BootyAwardList, state, () => Net.LianXuAwardReq(isDaily: true, row.DayIdx, row.Diamond))
        {
            Progress = (Data.CheckDayHasChargeValue(row), row.Diamond),
        };
        if (state != TierState.Waiting)
            return tier.WithoutOldProgress;

        // Days after the current one are locked. So is every day while no charge data has arrived,
        // because a comparison with a null day is false.
        if (!Data.CheckDayIsOpen(row))
            return tier with { WaitingText = TextDefine.ID_LABEL_WORLD_BOSS_UNLOCK };

        const TextDefine missed = TextDefine.ID_LABEL_LIANXU_CHARGE_LIANXU_GUOQI;
        // If day 3 is the current one, an unpaid day 2 counts as missed and a tap only says so,
        // while day 3 is open and leads to the top-up.
        return Data.CheckDayIsDied(row)
            ? tier with { WaitingText = missed, WaitingAction = static () => UISys.Mgr.ShowTipMsg(missed) }
            : tier with { State = TierState.Open, WaitingText = TextDefine.ID_LABEL_LIANXU_CHARGE_GOTO_CHARGE, WaitingAction = Offers.OpenTopUp };
    }

    private void SelectTier(int diamond)
    {
        m_diamond = diamond;
        Refresh();
    }
}
