/*
 * Connects the mount's windows to the rest of the game. RegUIMessage subscribes to the IHorseUI
 * events and registers the source of the power details, the jump target and the function button.
 * The event, the jump and the button all reach the main window through Open, so its unlock check
 * covers all three.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the mount and registers their button.</summary>
public sealed class HorseUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<EnumHorseMainUITabType>(IHorseUI_Event.ShowHorseMainUI, Open);
        GameEvent.AddListener<bool>(IHorseUI_Event.ShowSelectHorseSkillUI, static isShow =>
        {
            if (isShow)
                UISys.Mgr.ShowWindowAsync<HorseSkillSelectItemUI>();
            else
                UISys.Mgr.CloseWindow<HorseSkillSelectItemUI>();
        });
        UISys.OpenOn<HorseSkillUpLevelPage, uint>(IHorseUI_Event.ShowHorseSkillUpLevelPage, static (window, gid) => window.UpdatePage(gid));
        UISys.OpenOn<HorseSkillCompoundResultUI, bool, uint>(
            IHorseUI_Event.ShowComposeResultUI, static (window, isSuccess, itemId) => window.InitUI(isSuccess, itemId));
        EquipPropertyDetailUI.SetSource(
            EquipPropertyDetailUIType.horse, static _ => (HorseSys.Instance.GetDataMgr().GetHorseFight(), HorseSys.Instance.GetAttrs()));
        // The jump passes the tab as a number that is cast unchecked, so the order of
        // EnumHorseMainUITabType matters to whoever supplies it.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.HorseMainUI, static (tab, _) => Open((EnumHorseMainUITabType)tab));
        // The button opens the default tab, TYPE_BASE_INFO. HorseSys.Changes lists the events that
        // may alter its red dot.
        EquipFuncButtons.Add(
            EquipBtnType.Horse,
            FuncType.FUNC_TYPE_HORSE,
            static () => Open(default),
            static () => HorseSys.Instance.CheckAllPageRed(),
            HorseSys.Changes);
    }

    private static void Open(EnumHorseMainUITabType tab)
    {
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HORSE, true))
            UISys.Mgr.ShowWindowAsync<HorseMainUI>(window => window.Init(tab), true);
    }
}
