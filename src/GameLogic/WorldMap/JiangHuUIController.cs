/*
 * Ties the world map's UI events to the windows that answer them, so that callers raise an event
 * and need no reference to a window. RegUIMessage does the registering and leaves the thief and
 * boss parts to two helpers. The shop and the boss page can also be reached by a jump, which first
 * checks that the function is open and then raises the same event as other callers.
 */
using ResDef;

namespace Q9Game;

/// <summary>Opens the windows of the world map.</summary>
public sealed class JiangHuUIController : IUiController
{
    public void RegUIMessage()
    {
        UISys.OpenOn<JiangHuSettingUI>(IJiangHuUI_Event.ShowSettingUI);
        UISys.OpenOn<JiangHuBianShenUI>(IJiangHuUI_Event.ShowBianShenUI);
        UISys.OpenOn<JiangHuEmojiPageUI>(IJiangHuUI_Event.ShowEmojiUI);
        UISys.OpenOn<JiangHuShopUI>(IJiangHuUI_Event.ShowJiangHuShopUI);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.JiangHuShopUI, static (_, _) =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_SHOP, showTips: true))
                GameEvent.Get<IJiangHuUI>().ShowJiangHuShopUI();
        });
        JiangHuSpecialItemBase.RegisterHomeRedDots();
        RegThieves();
        RegBoss();
    }

    private static void RegThieves()
    {
        UISys.OpenOn<JiangHuCatchThiefUI>(IJiangHuUI_Event.ShowCatchThiefUI);
        // The function check comes first, so a closed thief function gives no dot, whatever there
        // is to collect.
        HomeNotifications.Instance.AddRedDot(
            GameMainButton.BtnJiangHu,
            static () => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_THIEF) && JiangHuThiefDataMgr.Instance.CheckIsHasCanGet(),
            IJiangHuUI_Event.UpdateThiefData);
    }

    private static void RegBoss()
    {
        // The boss page serves two events: this one prepares it with InitBoss, the one below with
        // InitMonster and the two ids that the event carries.
        GameEvent.AddListener(IJiangHuUI_Event.ShowJiangHuBossPage, static () =>
            UISys.Mgr.ShowWindowAsync<JiangHuBossPage>(static window => window.InitBoss()));
        UISys.OpenOn<JiangHuBossPage, uint, uint>(
            IJiangHuUI_Event.ShowJiangHuMonsterPage, static (window, library, monster) => window.InitMonster(library, monster));
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.JiangHuBossPage, static (_, _) =>
        {
            if (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_BOSS, showTips: true))
                GameEvent.Get<IJiangHuUI>().ShowJiangHuBossPage();
        });
    }
}
