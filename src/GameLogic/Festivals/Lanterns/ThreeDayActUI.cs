/*
 * Builds the window from four tabs, whose red marks come from ThreeDayDataMgr. Tasks and exchange
 * take their times from the main activity, while charge and consume have activities of their own.
 * The frame and the tab skins are named by the event's configuration.
 */
using ResDef;

namespace Q9Game;

/// <summary>The tabs of <see cref="ThreeDayActUI"/>.</summary>
public enum ThreeDayActTab
{
    Task,
    Charge,
    Consume,
    Exchange,
}

/// <summary>The Lanterns event.</summary>
public sealed class ThreeDayActUI : FestivalWindow
{
    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate];

    protected override TextDefine Rules => TextDefine.ID_LABEL_THREEDAY_RULE;

    /// <summary>
    /// The first tab joins two checks, because the board and the tasks share one page.
    /// </summary>
    protected override IEnumerable<WindowTab> Tabs =>
    [
        TabOf<ThreeDayActTaskPage>(ThreeDayActTab.Task, TextDefine.ID_LABEL_THTREEDAY_TASK_TAB, "fest_lantern",
            static () => Data.IsShowTaskRed() || Data.IsShowConnectRed()),
        WindowTab.OfUntilRewardsEnd<ThreeDayActChargePage>(ThreeDayActTab.Charge, TextDefine.ID_LABEL_THTREEDAY_CHARGE_TAB, "icon_diamond",
            ActivityType.ACTIVITY_TYPE_THREE_DAY_CHARGE_ACT, Data.IsShowChargeRed),
        WindowTab.OfUntilRewardsEnd<ThreeDayActConsumePage>(ThreeDayActTab.Consume, TextDefine.ID_LABEL_THTREEDAY_CONSUME_TAB, "icon_gold",
            ActivityType.ACTIVITY_TYPE_THREE_DAY_CONSUME_ACT, Data.IsShowConsumeRed),
        TabOf<ThreeDayActExchangePage>(ThreeDayActTab.Exchange, TextDefine.ID_LABEL_THTREEDAY_EXCHANGE_TAB, "icon_shop", Data.IsShowExchangeRed),
    ];

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    public override bool IsSpecialAlphaUI() => true;

    protected override void OnCreate()
    {
        // Read only while the window is created, so a configuration that comes later does not
        // change the look of an open window. The sprite names are built from BottomFrame: "a"
        // gives "a_outframe", "a_pre_btn" and "a_nor_btn".
        if (Data.ThreeDayActConfig?.ResourceCfg is not { } look)
            return;

        ShowLook(look.EntranceName, $"{look.BottomFrame}_outframe");
        ShowTabSkin($"{look.BottomFrame}_pre_btn", $"{look.BottomFrame}_nor_btn");
    }

    /// <summary>
    /// The open check is constantly true, so End and LastClaim are what tie these tabs to the main
    /// activity.
    /// </summary>
    private static WindowTab TabOf<T>(ThreeDayActTab id, TextDefine name, string icon, Func<bool> isRed) where T : ChildPageBase, new() =>
        WindowTab.Of<T>(id, name, icon, static () => true, isRed) with
        {
            End = WindowTab.EndOf(ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT),
            LastClaim = WindowTab.LastClaimOf(ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT),
        };
}
