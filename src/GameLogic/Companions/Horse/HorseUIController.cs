/*
 * Connects the mount's UI events, property details, jump links and entry button to their windows.
 * RegUIMessage registers everything once, and the handlers hand the event's arguments to the
 * window they open. The main window is reached only through Open, which checks that the mount's
 * function is open.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the mount's windows.</summary>
public sealed class HorseUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<EnumHorseMainUITabType>(IHorseUI_Event.ShowHorseMainUI, Open);
        // One event both opens and closes this window, depending on its flag.
        GameEvent.AddListener<bool>(IHorseUI_Event.ShowSelectHorseSkillUI, static isShow =>
        {
            if (isShow) UISys.Mgr.ShowWindowAsync<HorseSkillSelectItemUI>();
            else UISys.Mgr.CloseWindow<HorseSkillSelectItemUI>();
        });
        GameEvent.AddListener<uint>(IHorseUI_Event.ShowHorseSkillUpLevelPage, static gid => UISys.Mgr.ShowWindowAsync<HorseSkillUpLevelPage>(window => window.UpdatePage(gid)));
        GameEvent.AddListener<bool, uint>(
            IHorseUI_Event.ShowComposeResultUI, static (isSuccess, itemId) => UISys.Mgr.ShowWindowAsync<HorseSkillCompoundResultUI>(window => window.InitUI(isSuccess, itemId)));
        // The source is a function, so fight value and attributes are read when the details are
        // asked for, not at registration.
        EquipPropertyDetailUI.SetSource(EquipPropertyDetailUIType.horse, static _ => (HorseSys.Instance.GetDataMgr().GetHorseFight(), HorseSys.Instance.GetAttrs()));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.HorseMainUI, static (tab, _) => Open((EnumHorseMainUITabType)tab));
        // The button opens the tab with enum value 0. Its red mark covers all pages, so it is tied
        // to changes of data, riding, skills and souls.
        EquipFuncButtons.Add(
            EquipBtnType.Horse, FuncType.FUNC_TYPE_HORSE, static () => Open(default), static () => HorseSys.Instance.CheckAllPageRed(),
            IHorseLogic_Event.OnHorseDataChange, IHorseLogic_Event.OnHorseRideStateChange, IHorseLogic_Event.OnHorseSkillDataChange, ISoulLogic_Event.OnSoulDataChange);
    }

    private static void Open(EnumHorseMainUITabType tab)
    {
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_HORSE, true)) UISys.Mgr.ShowWindowAsync<HorseMainUI>(window => window.Init(tab), true);
    }
}
