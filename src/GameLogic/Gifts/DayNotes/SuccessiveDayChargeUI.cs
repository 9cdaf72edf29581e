using net;

namespace Q9Game;

/// <summary>
/// "Notes day after day": one small amount to spend on a day. Each such day earns the next reward of the round, so a missed day loses nothing.
/// Not to be confused with <see cref="LianXuChargeUI"/>.
/// </summary>
public sealed class SuccessiveDayChargeUI() : TierPage(activity: null, TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_RULE)
{
    protected override int[] Events => [IWelfareUI_Event.RefreshNewLianXuCharge];

    /// <summary>Divisor for amounts: in the region TW they come in hundredths.</summary>
    private static float Unit => BaseConfigInfo.LocalAreaType == LocalAreaType.TW ? 100 : 1;

    protected override IEnumerable<Tier> Tiers => Data.NewLianXuChargeCfList.OrderBy(static day => day.Day).Select(TierOf);

    protected override void Refresh()
    {
        base.Refresh();
        var days = G.R(TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_DAYS, Data.NewLianXuChargedDays, Data.NewLianXuChargeCfList.Length);
        m_banner.Line = $"{G.R(TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_TITLE, Data.CurRoundDayChargeTarget / Unit)}\n{days}";
        m_banner.TimeLeft.CountTo(Data.NewLianXuChargeNextRoundTime, static left =>
            left == 0 ? G.R(TextDefine.ID_LABEL_WELFARE_ACTIVE_TIME_END) : G.R(TextDefine.ID_LABEL_WELFARE_TAB_TIME, TimeUtil.GetFormatTimeAuto(left, " : ")));
    }

    private static Tier TierOf(CSNewLianXuChargeActCfgEntry entry)
    {
        var day = entry.Day;
        var isToday = entry.Day == Data.CurDay;
        var isTomorrow = day == Data.CurDay + 1 && Data.IsDayTargetCompleted(Data.CurDay);
        var state = Tier.StateOf(Data.IsDayRewarded(day), Data.IsDayTargetCompleted(day), isToday ? TierState.Open : TierState.Waiting);
        var later = isTomorrow ? TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_WAIT_OPEN : TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_LOCKED;
        var row = new Tier(G.R(TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_CAN_GET, day), entry.BootyAwardList, state, () => Net.GetNewLianXuChargeDayRewardReq(day))
        {
            Progress = (Data.GetDayCharged(day), Data.CurRoundDayChargeTarget),
            Unit = Unit,
            WaitingText = isToday ? TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_GOTO_CHARGE : later,
            WaitingAction = isToday ? Offers.OpenTopUp : null,
            ClaimText = TextDefine.ID_LABEL_SUCCESSIVE_CHARGE_GET_REWARD,
        };
        return row.WithoutOldProgress;
    }
}
