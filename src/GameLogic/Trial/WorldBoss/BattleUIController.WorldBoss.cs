/*
 * RegWorldBossMessage connects the world boss's windows to events, to a jump target and to the
 * play hub. Hub and jump share GoToWorldBoss, which doesn't open the main window itself but raises
 * the event that ShowWorldBossMainUI listens to, with the result of the function check as its
 * argument.
 */
using ResDef;
using BattleRollSkillEventParam = BattleCore.BattleRollSkillEventParam;

namespace Q9Game;

/// <summary>Opens the windows of the world boss by event, from the play hub and by links.</summary>
public sealed partial class BattleUIController
{
    private static void RegWorldBossMessage()
    {
        GameEvent.AddListener<bool>(IBattleUI_Event.ShowWorldBossMainUI, ShowWorldBossMainUI);
        GameEvent.AddListener(IBattleUI_Event.ShowWorldBossRuleUI, static () => CommonRuleUI.Open(TextDefine.ID_LABEL_WORLD_BOSS_RULE_TIP));
        UISys.OpenOn<WorldBossAwardUI>(IBattleUI_Event.ShowWorldBossAwardUI);
        UISys.OpenOn<WorldBossLearnSkillUI, BattleRollSkillEventParam>(
            IBattleUI_Event.ShowWorldBossLearnSkill, static (window, roll) => window.Init(roll));
        // The flag of the event is ignored: the skill window closes for true and false alike.
        GameEvent.AddListener<bool>(IBattleUI_Event.CloseAllBattleUI, static _ => Mgr.CloseWindow<WorldBossLearnSkillUI>());
        GameEvent.AddListener(IBattleUI_Event.CloseBattleResultUI, Mgr.CloseWindow<WorldBossResultUI>);
        UIJumpMsg.Instance.AddJump(UiWindowIdEnum.WordBossMainUI, static (_, _) => GoToWorldBoss());
        MainActivityDataMgr.Instance.AddMode(
            FuncType.FUNC_TYPE_SJG,
            new(GoToWorldBoss, WorldBossDataMgr.IsHaveRedPoint,
                static () => ModeTime.OfDaily(ActivityType.ACTIVITY_TYPE_WORLD_BOSS, WorldBossDataMgr.Instance.WorldBossActTime.OpenTime))
            {
                CanShowTip = static () => BattleSys.Instance.CurWorldBossStatus != 0,
            },
            IBattleUI_Event.RefreshBuyBossFightCnt, IBattleUI_Event.RefreshWorldBossData);
    }

    /// <summary>
    /// A locked function shows its tip and passes false, which closes the main window if it is
    /// open, rather than doing nothing.
    /// </summary>
    private static void GoToWorldBoss() =>
        GameEvent.Get<IBattleUI>().ShowWorldBossMainUI(FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_SJG, showTips: true));

    /// <summary>
    /// One event serves for both directions: true opens, false closes.
    /// </summary>
    private static void ShowWorldBossMainUI(bool show)
    {
        if (show)
            Mgr.ShowWindowAsync<WorldBossMainUI>();
        else
            Mgr.CloseWindow<WorldBossMainUI>();
    }
}
