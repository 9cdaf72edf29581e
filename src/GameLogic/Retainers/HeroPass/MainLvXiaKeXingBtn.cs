/*
 * Shows the entrance to the hero pass while it is on offer, with a red dot when an award can be
 * collected.
 */
using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the hero pass.</summary>
public sealed class MainLvXiaKeXingBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_XIA_KE_XING)
{
    public static bool IsOnOffer => XiaKeXingDataMgr.Instance.IsXiaKeXingOpen() && !WelfareDataMgr.IsShieldCharge
        && !DataCenterSys.Instance.DirMgr.IsShopHidden;

    /// <summary>
    /// The offer check narrows the base condition, so both must hold for the button to appear.
    /// </summary>
    protected override bool IsShown => base.IsShown && IsOnOffer;

    protected override bool IsRed => XiaKeXingDataMgr.Instance.HaveAward();

    protected override bool HasGoldenName => true;

    protected override int[] Events => [IXiaKeXingLogic_Event.OnXiaKeXingDataChange];

    protected override void Open() => GameEvent.Get<IXiaKeXingUI>().ShowXiaKeXingMainUI();
}
