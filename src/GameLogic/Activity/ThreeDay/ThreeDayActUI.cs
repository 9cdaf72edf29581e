using ResDef;

namespace Q9Game;

public enum ThreeDayActTab
{
    Task,
    Charge,
    Consume,
    Exchange,
}

/// <summary>The event with the board of lanterns.</summary>
public sealed class ThreeDayActUI : FestivalWindow
{
    protected override int[] Changes => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    protected override TextDefine Rules => TextDefine.ID_LABEL_THREEDAY_RULE;

    protected override void AddPages()
    {
        var (data, end) = (ThreeDayDataMgr.Instance, EndOf(ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT));
        if (data.ThreeDayActConfig?.ResourceCfg is { } look) ShowLook(look.EntranceName, $"{look.BottomFrame}_outframe");
        AddPage<ThreeDayActTaskPage>(
            (int)ThreeDayActTab.Task, G.R(TextDefine.ID_LABEL_THTREEDAY_TASK_TAB), "fest_lantern", () => data.IsShowTaskRed() || data.IsShowConnectRed(), end);
        AddPage<ThreeDayActChargePage>(
            (int)ThreeDayActTab.Charge, TextDefine.ID_LABEL_THTREEDAY_CHARGE_TAB, "icon_diamond", data.IsShowChargeRed, ActivityType.ACTIVITY_TYPE_THREE_DAY_CHARGE_ACT);
        AddPage<ThreeDayActConsumePage>(
            (int)ThreeDayActTab.Consume, TextDefine.ID_LABEL_THTREEDAY_CONSUME_TAB, "icon_gold", data.IsShowConsumeRed, ActivityType.ACTIVITY_TYPE_THREE_DAY_CONSUME_ACT);
        AddPage<ThreeDayActExchangePage>((int)ThreeDayActTab.Exchange, G.R(TextDefine.ID_LABEL_THTREEDAY_EXCHANGE_TAB), "icon_shop", data.IsShowExchangeRed, end);
    }
}
