namespace Q9Game;

/// <summary>Rewards for spending during the holiday.</summary>
public sealed class HolidayLimitConsumeUI : FestivalListPage
{
    protected override int[] Changes => [IHolidayActUI_Event.UpdataLimitChargeData];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    protected override void RefreshUI() => List.ShowTasks(Data.ConsumeTiers.Select(static tier => new FestivalTask(
        tier.ShowText, Data.GetCostNumByCurrencyType(tier.CumuMoneyType), tier.CumuMoneyNum, tier.BootyAwardList, Data.GetIsAwardByCostLevel(tier),
        () => HolidayActUI.ClaimBefore(Data.CurCostActiveTime, () => HolidayActNetMgr.Instance.CumuConsumeAwardReq(tier.CumuMoneyLevel)))));
}
