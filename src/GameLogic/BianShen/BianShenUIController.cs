/*
 * Connects events, item tips, jumps and the equipment button to the transformation windows.
 * RegUIMessage registers the handlers, which then open each window and pass their argument to its
 * Init. Jumps and the button go through Open, which checks that the function is unlocked and then
 * raises the same event that shows the main window.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of transformations, and is the way to them.</summary>
public sealed class BianShenUIController : IUiController
{
    public void RegUIMessage()
    {
        GameEvent.AddListener<BianShenPageType>(IBianShenUI_Event.ShowBianShenUI, static type => UISys.Mgr.ShowWindowAsync<BianShenUI>(window => window.Init(type), true));
        GameEvent.AddListener<BianShenSkillParam>(
            IBianShenUI_Event.ShowBianShenSkillDetailUI, static param => UISys.Mgr.ShowWindowAsync<BianShenSkillDetailUI>(window => window.Init(param)));
        // The bool is part of the event's signature but has no effect here.
        GameEvent.AddListener<uint, bool>(IBianShenUI_Event.ShowBianShenFightUI, static (type, _) => UISys.Mgr.ShowWindowAsync<BianShenFightUI>(window => window.Init(type)));
        GameEvent.AddListener<string>(IBianShenUI_Event.ShowSkillVideoUI, static path => UISys.Mgr.ShowWindowAsync<SkillVideoPlayUI>(window => window.Init(path)));
        ItemTips.SetOpener(ItemTipsKind.HuaShen, static (info, look) => UISys.Mgr.ShowWindowAsync<HuaShenItemTipsUI>(window => window.Init(info, (int)info.ItemNum, look.HasButtons)));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.BianShenUI, static (page, _) => Open((BianShenPageType)page));
        // The two events follow the check because they signal changes in the data behind it.
        EquipFuncButtons.Add(
            EquipBtnType.BianShen, FuncType.FUNC_TYPE_BIANSHEN, static () => Open(BianShenPageType.ShangZhen), static () => BianShenData.Current.CheckCanOperate(),
            IBianShenUI_Event.UpdateBianShenData, IBianShenUI_Event.UpdateBianShenCollectAward);
    }

    private static void Open(BianShenPageType page)
    {
        // This check belongs to Open alone: raising ShowBianShenUI directly shows the window
        // without it.
        if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_BIANSHEN, true)) GameEvent.Get<IBianShenUI>().ShowBianShenUI(page);
    }
}
