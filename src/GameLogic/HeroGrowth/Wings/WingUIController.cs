/*
 * Registers the ways into the window of wings: the event that opens it, a jump from elsewhere and
 * the equipment button. It also supplies the power and attributes for the detail window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the window of wings and registers its button.</summary>
public sealed class WingUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<WingMainUI, EnumWingMainUITabType>(IWingUI_Event.ShowWingMainUI, static (window, tab) => window.Init(tab), waits: true);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.WingMainUI, static (tab, _) => Open((EnumWingMainUITabType)tab));
        EquipPropertyDetailUI.SetSource(EquipPropertyDetailUIType.wing, static _ => (WingDataMgr.Instance.CurWingFight, WingDataMgr.Instance.Attrs));
        EquipFuncButtons.Add(
            EquipBtnType.Wing, FuncType.FUNC_TYPE_WING, static () => Open(EnumWingMainUITabType.TypeBaseInfo),
            static () => WingDataMgr.Instance.CheckAllPageRed(),
            IWingUI_Event.OnWingDataChange, IWingUI_Event.OnWingStateChange, ISoulLogic_Event.OnSoulDataChange);
    }

    /// <summary>
    /// The jump and the button both come through here, so a player who hasn't unlocked wings gets a
    /// tip instead of the window.
    /// </summary>
    private static void Open(EnumWingMainUITabType tab)
    {
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_WING, showTips: true))
            GameEvent.Get<IWingUI>().ShowWingMainUI(tab);
    }
}
