/*
 * Connects the skill events of a battle to their windows; RegUIMessage calls RegSkillMessage to
 * subscribe the handlers. Skill offers, chest results and the turntable go through
 * ShowSkillWindow, which refuses them once the level is decided and reuses a window that is
 * already open. For level-up offers, IsQuick chooses between two windows, and showing, refreshing
 * and hiding must all use this same test to reach the same one. CloseSkillUI clears the windows
 * when a result is shown or the battle's windows are closed.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Opens and closes the windows in which a hero learns skills.</summary>
public sealed partial class BattleUIController
{
    /// <summary>Whether skills are offered in the quick window for teams, which doesn't pause the battle.</summary>
    private static bool IsQuick => BattleSys.Instance.IsQuickSelecPanel && BattleSys.Instance.HasTeammate;

    private static void RegSkillMessage()
    {
        GameEvent.AddListener<LevelEventParam>(IBattleUI_Event.ShowRandomSkillUI, ShowRandomSkillUI);
        GameEvent.AddListener<int>(IBattleUI_Event.RefreshLevelReRandomSkill, RefreshLevelReRandomSkill);
        GameEvent.AddListener(IBattleUI_Event.HideShowRandomSkillUI, HideShowRandomSkillUI);
        GameEvent.AddListener<List<SkillItemCfg>>(
            IBattleUI_Event.ShowChooseMiJiResultUI, static skills => ShowSkillWindow<RandomChestSkillUI>(window => window.Init(skills)));
        GameEvent.AddListener<LevelBoxEventParam>(
            IBattleUI_Event.ShowBattleTurnTable, static box => ShowSkillWindow<BattleTurnTableUI>(window => window.Init(box)));
        UISys.OpenOn<BattleTurnTableRuleUI>(IBattleUI_Event.ShowBattleTurnTableRuleUI);
        UISys.OpenOn<SkillTipUI, int>(IBattleUI_Event.ShowSkillTipUI, static (window, skillId) => window.Init(skillId));
        GameEvent.AddListener<uint, int, int[]>(
            IBattleUI_Event.ShowMysteriousLadyBossUI,
            static (_, count, events) => Mgr.ShowWindowAsync<MysteriousLadyBossUI>(window => window.Init(count, events)));
        GameEvent.AddListener(IBattleUI_Event.CloseSkillTipUI, Mgr.CloseWindow<SkillTipUI>);
        // A new offer starts with a reroll count of 0; RefreshHellLevelLearnSkill later fills the
        // window again with the count from its event.
        GameEvent.AddListener<uint, int, int[]>(
            IBattleUI_Event.ShowHellLevelLearnSkill,
            static (gid, count, skills) => Mgr.ShowWindowAsync<HellLevelLearnSkillUI>(window => window.Init(gid, count, skills, 0)));
        GameEvent.AddListener<uint, int, int[], int>(
            IBattleUI_Event.RefreshHellLevelLearnSkill,
            static (gid, count, skills, rerandCnt) => Mgr.GetWindowAsync<HellLevelLearnSkillUI>(window => window.Init(gid, count, skills, rerandCnt)));
        GameEvent.AddListener(IBattleUI_Event.CloseHellLevelLearnSkillUI, Mgr.CloseWindow<HellLevelLearnSkillUI>);
    }

    /// <summary>
    /// Closes the normal and the quick window without asking IsQuick, so the result doesn't depend
    /// on which one was opened. HellLevelLearnSkillUI is left out: it has its own close event and
    /// is otherwise closed only on leaving the battle.
    /// </summary>
    private static void CloseSkillUI()
    {
        Mgr.CloseWindow<NewLevelUpRandomSkillUI>();
        Mgr.CloseWindow<QuickNewLevelUpRandomSkillUI>();
        Mgr.CloseWindow<MysteriousLadyBossUI>();
        Mgr.CloseWindow<BattleTurnTableUI>();
        Mgr.CloseWindow<RandomChestSkillUI>();
    }

    private static void ShowRandomSkillUI(LevelEventParam data)
    {
        if (IsQuick)
            ShowSkillWindow<QuickNewLevelUpRandomSkillUI>(window => window.Init(data));
        else
            ShowSkillWindow<NewLevelUpRandomSkillUI>(window => window.Init(data));
    }

    private static void RefreshLevelReRandomSkill(int rerandCnt)
    {
        if (IsQuick)
            Mgr.GetWindowAsync<QuickNewLevelUpRandomSkillUI>(window => window.RefreshReRandomSkillInfo(rerandCnt));
        else
            Mgr.GetWindowAsync<NewLevelUpRandomSkillUI>(window => window.RefreshReRandomSkillInfo(rerandCnt));
    }

    private static void HideShowRandomSkillUI()
    {
        // The window is only hidden, not closed, so the next offer can refill it and show it again
        // through ShowSkillWindow. If it doesn't exist, nothing happens.
        if (IsQuick)
            Mgr.GetWindow<QuickNewLevelUpRandomSkillUI>()?.Show(false);
        else
            Mgr.GetWindow<NewLevelUpRandomSkillUI>()?.Show(false);
    }

    /// <summary>
    /// Opens or refills a window with skills, unless the battle has been decided since they were earned. An open window keeps its place among the others.
    /// </summary>
    private static void ShowSkillWindow<T>(Action<T> fill) where T : UIWindow, new()
    {
        // An offer can arrive after the level has been decided; opening it then would put a choice
        // up beside the result.
        if (BattleSys.Instance.m_levelMgr.IsDecided)
            return;

        // An open window is filled at once, while a new one is filled in the callback of
        // ShowWindowAsync. Code after this call therefore can't rely on the window being filled.
        if (Mgr.CheckWindowValid<T>())
            Fill(Mgr.GetWindow<T>()!);
        else
            Mgr.ShowWindowAsync<T>(Fill);

        void Fill(T window)
        {
            // Filling comes first so that the window doesn't reappear with the previous skills.
            // Show(true) is needed for a reused window that HideShowRandomSkillUI has hidden.
            fill(window);
            window.Show(true);
        }
    }
}
