using ResDef;

namespace Q9Game;

/// <summary>Rewards for topping up during the holiday.</summary>
public sealed class HolidayTotalChargGiftUI : FestivalListPage
{
    protected override int[] Changes => [IHolidayActUI_Event.UpdataTotalChargeData];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    private static long End => ActivityDataMgr.Instance.GetActivityEntry(ActivityType.ACTIVITY_TYPE_FEST_CUMU_CHARGE)?.EndTime ?? long.MaxValue;

    protected override void OnCreate() => HolidayActNetMgr.Instance.AskForChargeTiers();

    protected override void RefreshUI() => List.ShowTasks(Data.CumuChargeActEntryList.OrderBy(static tier => tier.CumuMoneyNum).Select(static tier => new FestivalTask(
        tier.ShowText, Data.CurCumuMoneyNum, tier.CumuMoneyNum, tier.BootyAwardList, Data.GetGiftIsRwardByDangwei(tier.CumuMoneyNum),
        () => HolidayActUI.ClaimBefore(End, () => HolidayActNetMgr.Instance.SendGetCumuChargeAwardReq(tier.CumuMoneyNum)))));
}
