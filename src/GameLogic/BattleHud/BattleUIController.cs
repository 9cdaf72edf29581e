/*
 * Maps battle events to windows: RegUIMessage subscribes the handlers, which then run whenever the
 * battle logic raises an event. Where several windows serve one purpose, such as the HUD, pause,
 * revival and result, the opening handler chooses by battle mode or chapter type. The closing
 * handlers instead close the variants without asking which was opened, so a new variant has to be
 * added on both sides. The class keeps no state of its own; it reads the mode from BattleSys and
 * LineupMode at the moment of each event.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Opens, fills and closes the windows of battles.</summary>
public sealed partial class BattleUIController : IUiController
{
    private static UIManager Mgr => UISys.Mgr;

    public void RegUIMessage()
    {
        RegSkillMessage();
        RegWorldBossMessage();
        GameEvent.AddListener<bool>(IBattleUI_Event.CloseAllBattleUI, CloseAllBattleUI);
        GameEvent.AddListener(IBattleUI_Event.CloseReliveUI, CloseReliveUI);
        GameEvent.AddListener<bool>(IBattleUI_Event.ShowReliveUI, ShowReliveUI);
        GameEvent.AddListener(IBattleUI_Event.ShowBattleMainUI, ShowBattleMainUI);
        // World boss battles open the normal HUD directly, without the choice made in
        // ShowBattleMainUI.
        GameEvent.AddListener(IBattleUI_Event.ShowWorldBossBattleMainUI, static () => Mgr.ShowWindowAsync<BattleMainUI>());
        GameEvent.AddListener(IBattleUI_Event.ShowPauseUI, ShowPauseUI);
        UISys.OpenOn<QuitBattleMakeSureUI, string>(
            IBattleUI_Event.ShowQuitBattleMakeSureUI, static (window, content) => window.InitContent(content));
        UISys.OpenOn<FightChangeUI, float, float>(IBattleUI_Event.OnShowFigthChange, static (window, old, now) => window.ShowFight(old, now));
        UISys.OpenOn<NextStageCountDownUI, uint, bool>(
            IBattleUI_Event.OnEnterStageLeftTime, static (window, time, isEnd) => window.Init(time, isEnd));
        GameEvent.AddListener(IBattleUI_Event.ShowXiangYangRuleUI, static () => CommonRuleUI.Open(TextDefine.ID_LABEL_XY_RULE_CONTENT));
        GameEvent.AddListener<bool>(IBattleUI_Event.ShowBattleGmUI, BattleGmOverlay.Show);
        GameEvent.AddListener(IBattleUI_Event.ShowBossHatredGMUI, static () => GmCmdHandle.ShowText("{0}", BattleSys.DescribeHatred()));
        GameEvent.AddListener<CSFinLevelRes>(IBattleUI_Event.ShowBattleResultUI, ShowBattleResultUI);
        UISys.OpenOn<PvpResultUI, CSPvpBattleFinRes>(IPvpUI_Event.ShowBattleResultUIPvp, static (window, result) => window.InitUI(result));
        GameEvent.AddListener(IBattleUI_Event.CloseBattleResultUI, CloseBattleResultUI);
        GameEvent.AddListener(IBattleUI_Event.ShowInjuryStatisticsUI, static () => Mgr.ShowWindowAsync<InjuryStatisticsUI>());
        GameEvent.AddListener<int>(
            IBattleLogic_Event.OnStartLevel, static progress => Mgr.GetWindowAsync<BattleMainUI>(window => window.OnStartLevel(progress)));
        // The event carries no progress, so the HUD starts with 0, whereas OnStartLevel passes on
        // the number it receives.
        GameEvent.AddListener(IBattleLogic_Event.OnStartWorldBossLevel, static () => Mgr.GetWindowAsync<BattleMainUI>(static window => window.OnStartLevel(0)));
    }

    private static void ShowBattleMainUI()
    {
        // Only one of the two HUDs is opened here; CloseAllBattleUI closes both when the battle is
        // left.
        if (BattleSys.Instance.IsPengPengTuTeng())
            Mgr.ShowWindowAsync<BattleMainSpecialUI>();
        else
            Mgr.ShowWindowAsync<BattleMainUI>();
    }

    private static void ShowReliveUI(bool isPvp)
    {
        // ReliveUI has to be initialised once it is open; the PvP window is opened without that
        // step.
        if (isPvp)
            Mgr.ShowWindowAsync<ReliveUIPvp>();
        else
            Mgr.ShowWindowAsync<ReliveUI>(static window => window.Init());
    }

    private static void CloseReliveUI()
    {
        // The event doesn't say which kind of battle it was, so both windows are closed.
        Mgr.CloseWindow<ReliveUI>();
        Mgr.CloseWindow<ReliveUIPvp>();
    }

    private static void ShowPauseUI()
    {
        // The first matching mode wins, so the order matters if two tests hold at once: an active
        // lineup battle gets LineupPauseUI even if IsGodTree is true as well. PauseUI is the
        // fallback, so a mode without a branch still gets a pause window.
        if (BattleSys.Instance.IsXianDaoXunDan())
            GameEvent.Get<IXDXDUI>().ShowPlayerDetailSkillInfoUI(needCloseBtn: true);
        else if (LineupMode.CurrentBattleMode is { } lineup)
            lineup.Windows.Open<LineupPauseUI>();
        else if (BattleSys.Instance.IsGodTree())
            Mgr.ShowWindowAsync<GodTreePauseUI>();
        else if (BattleSys.Instance.IsMysticalGrotto())
            Mgr.ShowWindowAsync<MysticalGrottoSkillUI>(static window => window.BattleInit());
        else
            Mgr.ShowWindowAsync<PauseUI>();
    }

    private static void ShowBattleResultUI(CSFinLevelRes resData)
    {
        // The result names only its level; the chapter type that selects the window is found by
        // way of level and chapter. If either has no configuration, the method returns before
        // CloseSkillUI, so nothing is closed or opened.
        if (LevelCfgMgr.Instance.GetLevelCfg(resData.LevelID) is not { } level)
            return;

        if (LevelCfgMgr.Instance.GetChapterCfg(level.ChapterID) is not { } chapter)
            return;

        // Closes a skill choice that is still open, so that it doesn't stay beside the result.
        // ShowSkillWindow refuses later offers once the level is decided.
        CloseSkillUI();
        // Chapter types and battle modes are mixed in one chain, so position counts. A lineup
        // battle in a CHAPTER_TYPE_JIANGHU_TASK chapter gets LineupResultUI, but in a
        // CHAPTER_TYPE_WORLD_BOSS chapter it gets WorldBossResultUI, as that test comes earlier.
        // BattleResultUI serves whatever matches nothing else.
        var type = (ChapterType)chapter.ChapterType;
        if (type == ChapterType.CHAPTER_TYPE_TONGREN)
            Mgr.ShowWindowAsync<BattleResultEndlessUI>(window => window.InitUI(resData));
        else if (type == ChapterType.CHAPTER_TYPE_ELEMENT_TOWER)
            Mgr.ShowWindowAsync<ElementTowerResultUI>(window => window.InitUI(resData));
        else if (type == ChapterType.CHAPTER_TYPE_WORLD_BOSS)
            Mgr.ShowWindowAsync<WorldBossResultUI>(window => window.InitUI(resData));
        else if (LineupMode.CurrentBattleMode is { } lineup)
            lineup.Windows.Open<LineupResultUI>(window => window.InitUI(resData));
        else if (type == ChapterType.CHAPTER_TYPE_JIANGHU_TASK)
            Mgr.ShowWindowAsync<JiangHuTaskResultUI>(window => window.InitUI(resData));
        else if (BattleSys.Instance.IsJianghuBoss())
            Mgr.ShowWindowAsync<JianghuBossResultUI>(window => window.InitUI(resData));
        else
            Mgr.ShowWindowAsync<BattleResultUI>(window => window.InitUI(resData));
    }

    private static void CloseBattleResultUI()
    {
        // Closes the result windows that are opened through Mgr, whichever of them is showing.
        // LineupResultUI is opened through lineup.Windows and is not among them.
        Mgr.CloseWindow<ElementTowerResultUI>();
        Mgr.CloseWindow<BattleResultUI>();
        Mgr.CloseWindow<WorldBossResultUI>();
        Mgr.CloseWindow<BattleResultEndlessUI>();
        Mgr.CloseWindow<WuGuanBattleResultUI>();
        Mgr.CloseWindow<RoyalBattleResultUI>();
        Mgr.CloseWindow<JianghuBossResultUI>();
        Mgr.CloseWindow<JiangHuTaskResultUI>();
    }

    /// <param name="leaveBattle">Closes the battle HUD, too. It stays when the next level or the result follows.</param>
    private static void CloseAllBattleUI(bool leaveBattle)
    {
        // From here to the check of leaveBattle, windows are closed that belong to a single level:
        // countdown, pause, revival, shop and skill choice. They go in both cases, so none is
        // carried over into the next level.
        Mgr.CloseWindow<NextStageCountDownUI>();
        Mgr.CloseWindow<EndlessStartSkillUI>();
        Mgr.CloseWindow<EndlessRankInfoUI>();
        Mgr.CloseWindow<PauseUI>();
        Mgr.CloseWindow<GodTreePauseUI>();
        Mgr.CloseWindow<MysticalGrottoSkillUI>();
        Mgr.CloseWindow<WuGuanPauseUI>();
        Mgr.CloseWindow<RoyalBattlePauseUI>();
        Mgr.CloseWindow<QuitBattleMakeSureUI>();
        CloseReliveUI();
        Mgr.CloseWindow<XDXDBuySkillShopUI>();
        Mgr.CloseWindow<XianDaoSkillDetailUI>();
        CloseSkillUI();
        if (!leaveBattle)
            return;

        // HellLevelLearnSkillUI is closed here rather than in CloseSkillUI, so with leaveBattle
        // false it stays open together with the HUD.
        Mgr.CloseWindow<BattleMainUI>();
        Mgr.CloseWindow<BattleMainSpecialUI>();
        Mgr.CloseWindow<HellLevelLearnSkillUI>();
    }
}
