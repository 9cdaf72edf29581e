/*
 * Connects the retainers' events, item tips, window jumps and the equipment button to the windows
 * they open. Other code raises an IMenKe event, and the handler registered here opens the window
 * and passes the event's arguments to its Init. The main screen goes through Open instead, which
 * also picks the tab.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the retainers' windows.</summary>
public sealed class MenKeUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        GameEvent.AddListener(IMenKe_Event.ShowMenKeMainUI, static () => Open(MenKeMenuType.Battle));
        GameEvent.AddListener<MenKeMenuType>(IMenKe_Event.ChangeMenKeUIPage, Open);
        UISys.OpenOn<MenKeBattleFightValueUI>(IMenKe_Event.ShowFightDetailInfoUI);
        UISys.OpenOn<SelectMenKeFightUI, int, int>(IMenKe_Event.ShowBattleFightUI, static (window, station, id) => window.Init(station, id));
        GameEvent.AddListener<MenKeInfo, int, int>(
            IMenKe_Event.ShowMenKeTipsUI, static (info, station, tag) => Mgr.ShowWindowAsync<MenKeInfoTipsUI>(window => window.Init(info, station, tag)));
        UISys.OpenOn<MenKeActiveUI, int>(IMenKe_Event.ShowMenKeActiveUI, static (window, id) => window.Init(id));
        UISys.OpenOn<MenKeSuitDetailUI, EMenKeSuitType, int>(
            IMenKe_Event.ShowMenKeSuitUI, static (window, type, station) => window.Init(type, station));
        UISys.OpenOn<MenKeRecordUI>(IMenKe_Event.ShowMenKeRecordUI);
        UISys.OpenOn<SkillVideoPlayUI, string>(IMenKe_Event.ShowSkillVideoUI, static (window, path) => window.Init(path));
        ItemTips.SetOpener(ItemTipsKind.MenKe, static (info, _) =>
            Mgr.ShowWindowAsync<MenKeItemTipsUI>(window => window.Init((int)info.ConfigData!.GoodsConfig!.Func.ArrFuncParam[0], info)));
        // A jump with tab 0 goes to deployment, so it cannot reach Picture, whose value is 0; tab
        // 1 leads to XunFang.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.MenKeMainUI, static (tab, _) => Open(tab == 0 ? MenKeMenuType.Battle : (MenKeMenuType)tab));
        // CheckEquipPagRed depends on the roster, the stations and the box draws, so the events
        // that announce their changes are listed with it. A new condition there needs its event
        // here.
        EquipFuncButtons.Add(
            EquipBtnType.MenKe,
            FuncType.FUNC_TYPE_MEN_KE,
            static () => GameEvent.Get<IMenKe>().ShowMenKeMainUI(),
            static () => MenKeDataMgr.Instance.CheckEquipPagRed(),
            IMenKe_Event.UpdateMenKeData,
            IMenKe_Event.UpdateMenKeStationData,
            IMenKe_Event.MenKeRecordChange,
            IShopLogicEvent_Event.OnBuyBoxSrvDataChange);
    }

    /// <summary>
    /// The tab is set in the callback because that is where the window is handed over.
    /// </summary>
    private static void Open(MenKeMenuType tab) => Mgr.ShowWindowAsync<MenKeMainUI>(window => window.SwichPage((int)tab), bShowWaitUI: true);
}
