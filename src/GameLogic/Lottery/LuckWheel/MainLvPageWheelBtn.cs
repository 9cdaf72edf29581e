/*
 * Lights the button's red dot for a claimable box or a free turn of the shown wheel, and on a tap
 * raises the event that opens LuckWheelUI.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the wheel of luck.</summary>
public sealed class MainLvPageWheelBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_WHEEL, ActivityType.ACTIVITY_TYPE_TURNTABLE)
{
    protected override bool IsRed => LuckWheelDataMgr.Instance.CheckBoxCanGet() || LuckWheelDataMgr.Instance.IsFreeTurnWheel();

    protected override int[] Events => [ILuckWheelUI_Event.ReFreshTableCellData, ILuckWheelUI_Event.ReFreshBoxData];

    protected override void Open() => GameEvent.Get<ILuckWheelUI>().ShowLuckWheelUI();
}
