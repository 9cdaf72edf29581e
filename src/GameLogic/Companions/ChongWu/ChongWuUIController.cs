/*
 * Connects the pets' UI events, item tips, jump links and entry button to the windows they open.
 * RegUIMessage makes all the connections, and has to run before any of those events can open a
 * window. Most handlers pass the event's argument to the window's Init, so the window looks up its
 * own data. The pets' main window is opened through Open, which checks first that the function is
 * open.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the pets' windows.</summary>
public sealed class ChongWuUIController : IUiController
{
    private static UIManager UI => UISys.Mgr;

    public void RegUIMessage()
    {
        GameEvent.AddListener<uint>(IChongWuUI_Event.ShowChongWuDefailedUI, static id => UI.ShowWindowAsync<ChongWuDevelopUI>(window => window.Init(id)));
        GameEvent.AddListener<uint>(IChongWuUI_Event.ShowResetChongWuLvUI, static id => UI.ShowWindowAsync<ResetChongWuLvUI>(window => window.Init(id)));
        GameEvent.AddListener<byte>(IChongWuUI_Event.ShowChongWuFightUI, static slot => UI.ShowWindowAsync<SelectChongWuFightUI>(window => window.Init(slot)));
        GameEvent.AddListener<uint>(IChongWuUI_Event.ShowChongWuCatchUIByPetID, static id => UI.ShowWindowAsync<ChongWuCatchResultUI>(window => window.InitByPetID(id), true));
        GameEvent.AddListener<uint>(IChongWuUI_Event.ShowChongWuSkillTipsUI, static id => UI.ShowWindowAsync<ChongWuSkillDetailUI>(window => window.Init(id), true));
        // The second argument of the event is ignored; the window needs only the award list.
        GameEvent.AddListener<CSBootyAwardList, int>(
            IChongWuUI_Event.ShowChongWuCatchUI, static (caught, _) => UI.ShowWindowAsync<ChongWuCatchResultUI>(window => window.Init(caught), true));
        GameEvent.AddListener<string>(IChongWuUI_Event.ShowSkillVideoUI, static path => UI.ShowWindowAsync<SkillVideoPlayUI>(window => window.Init(path)));
        ItemTips.SetOpener(ItemTipsKind.Pet, static (info, look) => UI.ShowWindowAsync<ChongWuInfoTipsUI>(window => window.Init(info, PetOf(info), look.HasButtons)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.PetUI, static (tab, _) => Open((ChongWuPageTapType)tab));
        // The button gets its red mark from CheckEntryRed and is tied to the ChongWuDatasUpdate
        // event.
        EquipFuncButtons.Add(
            EquipBtnType.Pet, FuncType.FUNC_TYPE_PET, static () => Open(ChongWuPageTapType.Fight), static () => ChongWuDataMgr.Instance.CheckEntryRed(),
            IChongWuUI_Event.ChongWuDatasUpdate);
    }

    /// <summary>
    /// The pet's id is the first function parameter of the item's config. An item without config
    /// looks up id 0.
    /// </summary>
    private static ChongWuInfo? PetOf(GoodsInfo info) => ChongWuDataMgr.Instance.GetChongWuInfo((uint)(info.ConfigData?.GoodsConfig?.Func.ArrFuncParam[0] ?? 0));

    private static void Open(ChongWuPageTapType tab)
    {
        // Jump links and the entry button both come through here, so neither can skip the check.
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET, true)) UI.ShowWindowAsync<ChongWuPage>(window => window.Init(tab), true);
    }
}
