/*
 * Connects events, item tips, jump links and the equipment button to the windows they open.
 * RegUIMessage does all the registering; the jump link and the button go through Open, which
 * raises ShowBianShenUI, and the first registration answers that event with the main window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of transformations and registers their button and links.</summary>
public sealed class BianShenUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<BianShenUI, BianShenPageType>(IBianShenUI_Event.ShowBianShenUI, static (window, type) => window.Init(type), waits: true);
        UISys.OpenOn<BianShenSkillDetailUI, BianShenSkillParam>(
            IBianShenUI_Event.ShowBianShenSkillDetailUI, static (window, param) => window.Init(param));
        // The event also carries a flag, which the window does not use.
        UISys.OpenOn<BianShenFightUI, uint, bool>(IBianShenUI_Event.ShowBianShenFightUI, static (window, type, _) => window.Init(type));
        UISys.OpenOn<SkillVideoPlayUI, string>(IBianShenUI_Event.ShowSkillVideoUI, static (window, path) => window.Init(path));
        // The tips get a count of at least 1, so an item with a count of 0 is shown as one.
        ItemTips.SetOpener(ItemTipsKind.HuaShen, static (info, look) =>
            UISys.Mgr.ShowWindowAsync<HuaShenItemTipsUI>(window => window.Init(info, (int)Math.Max(1, info.ItemNum), look.HasButtons)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.BianShenUI, static (page, _) => Open((BianShenPageType)page));
        EquipFuncButtons.Add(
            EquipBtnType.BianShen,
            FuncType.FUNC_TYPE_BIANSHEN,
            static () => Open(BianShenPageType.ShangZhen),
            static () => BianShenData.Current.CheckCanOperate(),
            IBianShenUI_Event.UpdateBianShenData,
            IBianShenUI_Event.UpdateBianShenCollectAward);
    }

    /// <summary>
    /// If the function is still closed, the check shows its own tip and no window opens.
    /// </summary>
    private static void Open(BianShenPageType page)
    {
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BIANSHEN, showTips: true))
            GameEvent.Get<IBianShenUI>().ShowBianShenUI(page);
    }
}
