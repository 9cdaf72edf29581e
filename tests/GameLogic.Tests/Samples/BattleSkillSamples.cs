/*
 * Offers the same three skills, 11, 12 and 21, to each window that lets the player choose or win
 * one, in the form its Init takes. Each window type has its own Fill overload. The windows with a
 * time limit need BeginLevel before Init, as it sets the level's start to the server's current
 * time.
 */
using BattleCore;
using Q9Game;

namespace GameLogic.Tests.UI;

/// <summary>Fills the windows in which skills are offered, for <see cref="WindowSamples"/>.</summary>
internal static class BattleSkillSamples
{
    private static LevelEventParam Offer => new() { GID = 1, canLearnNum = 1, SkillList = { 11, 21, 12 } };

    private static void Fill(NewLevelUpRandomSkillUI window) => window.Init(Offer);

    private static void Fill(QuickNewLevelUpRandomSkillUI window) => window.Init(Offer);

    private static void Fill(RandomChestSkillUI window) => window.Init([new(11, 1, 0), new(12, 2, 1), new(21, 3, 2)]);

    private static void Fill(BattleTurnTableUI window) => window.Init(new() { GID = 1, WillLearnSkillList = { 11, 21, 12 } });

    private static void Fill(HellLevelLearnSkillUI window)
    {
        // Without a fresh start time the choice could already be over when the window opens.
        BeginLevel();
        window.Init(1, 3, [11, 21, 12], 0);
    }

    private static void Fill(WorldBossLearnSkillUI window)
    {
        BeginLevel();
        window.Init(new() { SkillList = { new() { SkillID = 11, SkillLv = 3 }, new() { SkillID = 12, SkillLv = 1 }, new() { SkillID = 21, SkillLv = 2 } } });
    }

    private static void Fill(SkillTipUI window) => window.Init(11);

    /// <summary>Starts the time for the choice. The windows close when it is over.</summary>
    private static void BeginLevel() => BattleSys.Instance.CurWorBossLevelTime = (uint)TimeUtil.GetServerSeconds();
}
