/*
 * Binds the formation events to the windows they open, and adds two more entrances: a jump target
 * and a button among the equipment functions. Both lead to the selection window through the same
 * events, and window arguments such as formation ID, page or slot are passed on to the Init of the
 * window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of formations.</summary>
public sealed class ZhenFaUIController : IUiController
{
    private static IZhenFaUI Event => GameEvent.Get<IZhenFaUI>();

    public void RegUIMessage()
    {
        UISys.OpenOn<ZhenFaSelectUI>(IZhenFaUI_Event.ShowZhenFaSelectUI);
        UISys.OpenOn<ZhenFaVolumeDecomposeUI>(IZhenFaUI_Event.ShowZhenFaVolumeDecomposeUI);
        UISys.OpenOn<ZhenFaEnhanceUI, uint, ZhenFaPageType>(IZhenFaUI_Event.ShowZhenFaEnhanceUI, static (window, id, page) => window.Init(id, page));
        UISys.OpenOn<ZhenFaPropertyDetailUI, uint>(IZhenFaUI_Event.ShowZhenFaPropertyDetailUI, static (window, id) => window.Init(id));
        UISys.OpenOn<ZhenFaEnhanceTipUI, uint>(IZhenFaUI_Event.ShowZhenFaEnhanceTipUI, static (window, id) => window.Init(id));
        UISys.OpenOn<ZhenFaInlayAndComposeUI, uint, int>(
            IZhenFaUI_Event.ShowZhenFaInlayAndComposeUI, static (window, id, slot) => window.Init(id, slot));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ZhenFaEnhanceUI, static (page, _) => Jump(page));
        EquipFuncButtons.Add(
            EquipBtnType.ZhenFa, FuncType.FUNC_TYPE_ZHEN_FA, static () => Event.ShowZhenFaSelectUI(), static () => ZhenFaDataMgr.Instance.IsZhenFaFuncRedShow(),
            IZhenFaUI_Event.ZhenFaDataChange);
    }

    private static void Jump(uint page)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_ZHEN_FA, showTips: true))
            return;

        Event.ShowZhenFaSelectUI();
        // Page 0 stops at the list. Another page also needs an unlocked formation, as an ID of 0
        // fails the pattern; its enhance window is then requested after the list. The number is
        // cast to ZhenFaPageType without a range check.
        if (page != 0 && ZhenFaDataMgr.Instance.GetUnlockLastZhenFaId() is > 0 and var last)
            Event.ShowZhenFaEnhanceUI(last, (ZhenFaPageType)page);
    }
}
