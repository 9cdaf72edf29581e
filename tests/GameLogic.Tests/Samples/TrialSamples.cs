/*
 * Gives windows their sample data through static Fill overloads that nothing here calls by name.
 * WindowSamples finds them by reflection, keyed by the type of the one parameter, and invokes the
 * match when it opens that window. So the class name must go on ending in Samples, and a second
 * Fill for the same window type in such a class would make its dictionary throw on the duplicate
 * key.
 */
using BattleCore;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Opens the windows of the trial modes.</summary>
internal static class TrialSamples
{
    private const uint c_floor = 29102;

    /// <summary>
    /// Builds a new offer on every read. The braces after SkillList add to the list that the
    /// parameter object already holds; they don't assign a new one.
    /// </summary>
    private static BattleRollSkillEventParam Offer => new()
    {
        SkillList = { new() { SkillID = 11, SkillLv = 1 }, new() { SkillID = 12, SkillLv = 2 }, new() { SkillID = 21, SkillLv = 1 } },
    };

    private static void Fill(ElementTowerUI window) => window.Init(1);

    private static void Fill(ElementTowerLevelUI window) => window.Init(c_floor);

    private static void Fill(ElementTowerBattlePrepareUI window) => window.Init(c_floor);

    private static void Fill(ElementBuffDetailsUI window) => window.Init(new()
    {
        EffectIcon = "icon_sword", EffectName = "Power of metal", EffectDesc = "Your strikes carry the power of metal. Who breaks a guard's will stuns him.",
    });

    /// <summary>
    /// The level is whatever the game has selected when the window opens, so this sample depends on
    /// the state of SelectChapterDataMgr.
    /// </summary>
    private static void Fill(FirstPassLevelUI window) => window.Init((int)SelectChapterDataMgr.Instance.CurSelectHellLevelId);

    private static void Fill(ReliveUI window) => window.Init();

    private static void Fill(ExperienceHellUI window) => window.InitUI(SelectChapterDataMgr.Instance.CurSelectHellLevelId);

    private static void Fill(EndlessStartSkillUI window) => window.Init(Offer);

    private static void Fill(EndlessRankInfoUI window) => window.Init(new());

    private static void Fill(XianDaoSkillDetailUI window) => window.Init(true);

    private static void Fill(MysticalGrottoSkillUI window) => window.Init();

    private static void Fill(MysticalGrottoSkillUITip window)
    {
        uint[] skills = [11, 12, 21];
        window.Init([.. skills.Select(static id => Q9Game.SkillConfigMgr.Instance.GetRandomSkillLibraryConfigById(id, 1)!)], static () => { });
    }

    private static void Fill(MysticalGrottoBuffTip window)
    {
        uint[] buffs = [20, 21, 22];
        // The query is lazy: the configs are looked up when the window enumerates it, and again at
        // each further enumeration.
        window.Init(buffs.Select(static id => MysticalGrottoConfigMgr.Instance.GetGrottoCostCfgByID(id)!));
    }

    private static void Fill(MiniGameResultUI window) => window.RefreshUI(false, null, null, null);

    private static void Fill(ChannelMiniGameListUI window) => window.InitUI(1);

    private static void Fill(NextStageCountDownUI window) => window.Init(30, false);

    private static void Fill(QuitBattleMakeSureUI window) => window.InitContent("Leave this battle? What you have found so far is lost.");

    private static void Fill(FightChangeUI window) => window.ShowFight(123456, 234567);
}
