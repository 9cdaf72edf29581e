/*
 * Connects the rest of the game to the home screen by registering listeners, window jumps, prompts
 * and red dot conditions in RegUIMessage. Jumps end in GoToPage, which gets the GameMainUI window
 * and lets its JumpPage check the lock. Prompts and red dots are only stored in HomeNotifications
 * here; the home screen runs them later, when it becomes visible or a tab needs a refresh.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens the home screen, and registers the jumps to its pages.</summary>
public sealed class GameMainUIController : IUiController
{
    /// <summary>Buttons of the hero's page whose red dots also appear on its tab.</summary>
    private static readonly EquipBtnType[] s_buttonsWithTabDot =
    [
        EquipBtnType.Pet, EquipBtnType.StoneCompound, EquipBtnType.Wing, EquipBtnType.Horse, EquipBtnType.QunYing, EquipBtnType.FaBaoNew, EquipBtnType.ShenJi,
        EquipBtnType.MenKe,
    ];

    /// <summary>
    /// Must run once, before the home screen is created: prompts and red dot conditions are
    /// appended to lists without a check for duplicates, so a second call would make each prompt
    /// run twice.
    /// </summary>
    public void RegUIMessage()
    {
        // MainUIShowed is raised before the caller's onLoaded, so its listeners have reacted by
        // the time the caller continues. The callback may be null.
        GameEvent.AddListener<Action?>(ICommUI_Event.ShowGameMainUI, static onLoaded => UISys.Mgr.ShowWindowAsync<GameMainUI>(_ =>
        {
            GameEvent.Get<ICommUI>().MainUIShowed();
            onLoaded?.Invoke();
        }));
        UISys.OpenOn<MainActivityPage>(ILevelUI_Event.OnShowPlayUI);
        GameEvent.AddListener(ILevelUI_Event.OnClosePlayUI, UISys.Mgr.CloseWindow<MainActivityPage>);
        UISys.OpenOn<MainTourUI>(ILevelUI_Event.OnShowTourUI);
        // Sweep and hunt jumps raise the same event as the tour button, so both end in MainTourUI
        // through the registration above.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.SaoDangUI, static (_, _) => GameEvent.Get<ILevelUI>().OnShowTourUI());
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.HuntExpUI, static (_, _) => GameEvent.Get<ILevelUI>().OnShowTourUI());
        AddJumps(GameMainButton.BtnChallenge, UiWindowIdEnum.MainLevelPage, UiWindowIdEnum.BattleMainSimple);
        // Elite needs its own handler, since AddJumps can pass on a tab index but can't change the
        // difficulty.
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.BattleMainDiff, static (_, _) => GoToElite());
        AddJumps(GameMainButton.BtnJiangHu, UiWindowIdEnum.JiangHuPage);
        AddJumps(GameMainButton.BtnShop, UiWindowIdEnum.ShowPage);
        AddJumps(GameMainButton.BtnRole, UiWindowIdEnum.EquipPage);
        AddJumps(GameMainButton.BtnWuXue, UiWindowIdEnum.WuXuePage);
        AddJumps(GameMainButton.BtnMenPai, UiWindowIdEnum.MenPaiPage);
        AddJumps(GameMainButton.BtnPlay, UiWindowIdEnum.PlayActPage);
        // Prompts run in the order they are added, so the first-charge offer comes before the
        // group invitation.
        HomeNotifications.Instance.AddPrompt(WelfareDataMgr.Instance.OfferFirstCharge);
        HomeNotifications.Instance.AddPrompt(WeChatGroupBuyNetMgr.OpenInvitedGroup);
        HomeNotifications.Instance.AddRedDot(
            GameMainButton.BtnPlay, static () => MainActivityDataMgr.Instance.IsAllActRed(), IMainActivityUI_Event.RefreshMainActivityRed);
        HomeNotifications.Instance.AddRedDot(GameMainButton.BtnRole, IsRoleRed, IFuncOpenLogic_Event.UpdateEnterRedNote);
    }

    /// <summary>Opens a page of the home screen. Windows above it stay open.</summary>
    public static void GoToPage(GameMainButton tab, int tabIndex = 0) => UISys.Mgr.GetWindowAsync<GameMainUI>(home => home.JumpPage(tab, tabIndex));

    private static void GoToElite()
    {
        GoToPage(GameMainButton.BtnChallenge);
        // If elite is already selected, opening the page is all that the jump has to do.
        if (SelectChapterDataMgr.Instance.CurSelectDiffcult == (int)LevelDifficultType.DifficultElite)
            return;

        UISys.Mgr.GetWindowAsync<GameMainUI>(static home => (home.GetChildPage(GameMainButton.BtnChallenge) as MainLevelPage)?.JumpBattleDiff());
    }

    /// <summary>
    /// Several window ids may lead to one tab. The first jump argument becomes the index of the tab
    /// inside the page.
    /// </summary>
    private static void AddJumps(GameMainButton tab, params UiWindowIdEnum[] ids)
    {
        foreach (var id in ids)
            UIJumpMsg.Instance.AddJump(id, (tabIndex, _) => GoToPage(tab, (int)tabIndex));
    }

    private static bool IsRoleRed()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { EquipData: var equips, FashionData: var fashions })
            return false;

        // Evaluation stops at the first condition that is true. Wardrobe and soul refining check
        // their own functions, because an open role tab doesn't mean that these are unlocked: a
        // fashion that could be activated gives no dot while FUNC_TYPE_YIGUI is locked.
        return equips.CheckCanEquip()
            || equips.CheckCanStronger()
            || DanYaoDataMgr.Instance.CheckCanEating()
            || AdDataMgr.Instance.CheckRedPoint(AdType.AD_TYPE_HUNT)
            || (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_YIGUI) && (fashions.CheckAllCanActive() || fashions.CheckHaveCanUpStar()))
            || (FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JINGJIE) && RefineSoulDataMgr.Instance.RefineSoulData.IsPracticeReady)
            || s_buttonsWithTabDot.Any(EquipFuncButtons.IsRed);
    }
}
