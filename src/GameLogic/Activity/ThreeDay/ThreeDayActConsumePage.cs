namespace Q9Game;

/// <summary>Rewards for spending during the event.</summary>
public sealed class ThreeDayActConsumePage : FestivalListPage
{
    protected override int[] Changes => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    protected override void RefreshUI() => List.ShowTasks(Data.ConsumeCfgList.OrderBy(static tier => tier.DangWei).Select(static tier => new FestivalTask(
        tier.ShowText, Data.GetConsumed(tier.CurrencyType), tier.CurrencyNum, tier.BootyAwardList, Data.IsTaken(tier),
        () => ThreeDayNetMgr.Instance.ThreeDayActGetConsumeAwardReq(tier.DangWei))));
}
