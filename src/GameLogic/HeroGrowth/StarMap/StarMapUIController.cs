/*
 * Connects star map events, jumps and the equipment button to their windows. The button and the
 * jump both go through Open, which checks that the function is unlocked and picks between the
 * overview and a single map. Open only raises events, and the listeners registered in RegUIMessage
 * create the windows, so registration has to come first.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of star maps and registers their button.</summary>
public sealed class StarMapUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    private static StarMapDataMgr Data => StarMapDataMgr.Instance;

    public void RegUIMessage()
    {
        UISys.OpenOn<StarMapSelectUI>(IStarMapUI_Event.ShowStarMapSelectUI);
        UISys.OpenOn<StarMapUI, StarMapUITabType, int>(IStarMapUI_Event.ShowStarMapUI, static (window, tab, map) => window.Init(tab, map), waits: true);
        GameEvent.AddListener<StarMapEmbedUITabType, int, int>(
            IStarMapUI_Event.ShowStarMapEmbedUI, static (tab, map, slot) => Mgr.ShowWindowAsync<StarMapEmbedUI>(window => window.Init(tab, map, slot)));
        UISys.OpenOn<StarMapBeadXiLianUI, int>(IStarMapUI_Event.ShowStarMapBeadXiLianUI, static (window, gid) => window.Init(gid));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.StarMapUI, static (map, tab) => Open((int)map, (StarMapUITabType)tab));
        EquipPropertyDetailUI.SetSource(EquipPropertyDetailUIType.starmap, static map => (Data.GetStarMapFightValue(map), Data.GetCurLevelPropertyList(map)));
        EquipFuncButtons.Add(
            EquipBtnType.StarMap, FuncType.FUNC_TYPE_STAR_MAP,
            static () => Open(ClientSaveData.Instance.GetSaveData<StarMapSaveData>().SelectStarMapId, StarMapUITabType.TypeLevel),
            static () => Data.IsStarMapFuncRedShow(),
            IStarMapUI_Event.StarMapDataChange);
    }

    private static void Open(int starMapId, StarMapUITabType tab)
    {
        if (!FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_STAR_MAP, showTips: true))
            return;

        // An ID without a table row, for instance a saved one that matches no map, leads to the
        // overview, where the player picks one. The requested tab is dropped then.
        if (StarMapConfigMgr.Instance.GetStarMapBaseConfig(starMapId) is null)
            GameEvent.Get<IStarMapUI>().ShowStarMapSelectUI();
        else
            GameEvent.Get<IStarMapUI>().ShowStarMapUI(tab, starMapId);
    }
}
