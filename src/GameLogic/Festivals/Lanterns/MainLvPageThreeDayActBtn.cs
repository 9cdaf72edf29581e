/*
 * Feeds the home screen button from ThreeDayDataMgr and raises ShowThreeDayActUI when it is
 * opened. The red mark joins the five checks that the tabs of ThreeDayActUI use, so a check added
 * there is needed here too.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the Lanterns event.</summary>
public sealed class MainLvPageThreeDayActBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_THREE_DAY_ACT, ActivityType.ACTIVITY_TYPE_THREE_DAY_ACT)
{
    protected override bool StaysAfterEnd => true;

    protected override bool IsRed => Data.IsShowConnectRed()
        || Data.IsShowTaskRed()
        || Data.IsShowChargeRed()
        || Data.IsShowExchangeRed()
        || Data.IsShowConsumeRed();

    /// <summary>Equipment also stands for goods, which the exchanges cost.</summary>
    protected override int[] Events => [IThreeDayActUI_Event.OnThreeDayActDataUpdate, IActorLogicEvent_Event.OnMainPlayerEquipChange];

    /// <summary>
    /// Falls back to the base icon only on null. An empty name in the configuration would be used
    /// as it is.
    /// </summary>
    protected override string? Icon => Data.ThreeDayActConfig?.ResourceCfg.EntranceIcon ?? base.Icon;

    protected override string? Caption => Data.ThreeDayActConfig?.ResourceCfg.EntranceName ?? base.Caption;

    private static ThreeDayDataMgr Data => ThreeDayDataMgr.Instance;

    protected override void Open() => GameEvent.Get<IThreeDayActUI>().ShowThreeDayActUI();
}
