/*
 * Maps the events of divine machines to their windows, with a callback that hands the event's
 * arguments to the window. The button and the jump link don't open the main window themselves:
 * they go through Open, which raises ShowShenJiMainUI, so they depend on the mapping made first in
 * RegUIMessage.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of divine machines and registers their button.</summary>
public sealed class ShenJiUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<ShenJiMainUI, ShenJiTabType>(IShenJiUI_Event.ShowShenJiMainUI, static (window, tab) => window.SwichPage((int)tab));
        UISys.OpenOn<ShenJiJiBanUI>(IShenJiUI_Event.ShowShenJiJiBanUI);
        UISys.OpenOn<ShenJiUpStarUI, uint>(IShenJiUI_Event.ShowShenJiUpStarUI, static (window, id) => window.Init(id));
        UISys.OpenOn<ShenJiActiveUI, uint, uint>(IShenJiUI_Event.ShowShenJiActiveUI, static (window, id, star) => window.InitUI(id, star));
        UISys.OpenOn<SkillVideoPlayUI, string>(IShenJiUI_Event.ShowSkillVideoUI, static (window, path) => window.Init(path));
        // Item tips have no event here: the opener shows their window directly and passes the
        // item's info to it.
        ItemTips.SetOpener(ItemTipsKind.ShenJi, static (info, _) => UISys.Mgr.ShowWindowAsync<ShenJiItemTipsUI>(window => window.Init(info)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.ShenJiMainUI, static (tab, _) => Open((ShenJiTabType)tab));
        EquipFuncButtons.Add(
            EquipBtnType.ShenJi, FuncType.FUNC_TYPE_SHEN_JI, static () => Open(ShenJiTabType.Base),
            static () => ShenJiDataMgr.Instance.CheckHaveShenJiInfoRedPonit(),
            IShenJiUI_Event.UpdateShenJiData);
    }

    private static void Open(ShenJiTabType tab) => GameEvent.Get<IShenJiUI>().ShowShenJiMainUI(tab);
}
