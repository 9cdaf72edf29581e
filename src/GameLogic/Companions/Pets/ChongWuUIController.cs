/*
 * Connects pet events, item tips, UI jumps and the entry button to the windows they open.
 * RegUIMessage sets up these links, and each window gets its data through its Init method. The
 * jump and the button both go through Open, which checks that the pet function is unlocked.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of pets and registers their button.</summary>
public sealed class ChongWuUIController : IUiController
{
    private static UIManager UI => UISys.Mgr;

    public void RegUIMessage()
    {
        UISys.OpenOn<ChongWuDevelopUI, uint>(IChongWuUI_Event.ShowChongWuDefailedUI, static (window, id) => window.Init(id));
        UISys.OpenOn<ResetChongWuLvUI, uint>(IChongWuUI_Event.ShowResetChongWuLvUI, static (window, id) => window.Init(id));
        UISys.OpenOn<SelectChongWuFightUI, byte>(IChongWuUI_Event.ShowChongWuFightUI, static (window, slot) => window.Init(slot));
        UISys.OpenOn<ChongWuCatchResultUI, uint>(IChongWuUI_Event.ShowChongWuCatchUIByPetID, static (window, id) => window.InitByPetID(id), waits: true);
        UISys.OpenOn<ChongWuSkillDetailUI, uint>(IChongWuUI_Event.ShowChongWuSkillTipsUI, static (window, id) => window.Init(id), waits: true);
        // The number of new pets is dropped, since the window takes only the award list.
        UISys.OpenOn<ChongWuCatchResultUI, CSBootyAwardList, int>(
            IChongWuUI_Event.ShowChongWuCatchUI, static (window, caught, _) => window.Init(caught), true);
        UISys.OpenOn<SkillVideoPlayUI, string>(IChongWuUI_Event.ShowSkillVideoUI, static (window, path) => window.Init(path));
        // PetOf may return null, in which case the window fills in only the item's own details.
        ItemTips.SetOpener(ItemTipsKind.Pet, static (info, look) =>
            UI.ShowWindowAsync<ChongWuInfoTipsUI>(window => window.Init(info, PetOf(info), look.HasButtons)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.PetUI, static (tab, _) => Open((ChongWuPageTapType)tab));
        EquipFuncButtons.Add(
            EquipBtnType.Pet, FuncType.FUNC_TYPE_PET, static () => Open(ChongWuPageTapType.Fight), static () => ChongWuDataMgr.Instance.CheckEntryRed(),
            IChongWuUI_Event.ChongWuDatasUpdate);
    }

    private static ChongWuInfo? PetOf(GoodsInfo info)
    {
        // The first function parameter of the item is read as the pet id. Without item data the
        // lookup uses 0.
        var id = info.ConfigData?.GoodsConfig?.Func.ArrFuncParam[0] ?? 0;
        return ChongWuDataMgr.Instance.GetChongWuInfo((uint)id);
    }

    private static void Open(ChongWuPageTapType tab)
    {
        // A locked function shows a tip and opens nothing.
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_PET, showTips: true))
            UI.ShowWindowAsync<ChongWuPage>(window => window.Init(tab), true);
    }
}
