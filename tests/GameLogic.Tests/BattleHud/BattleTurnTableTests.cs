/*
 * Opens the skill wheel with three skills while game time stands still, and counts its lit fields
 * at every tick.
 */
using Engine;
using GameLogic.Tests.Session;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class BattleTurnTableTests : SessionTest
{
    /// <summary>
    /// Reads the scene itself, so a light under a hidden parent doesn't count.
    /// </summary>
    private int HighlightCount => Mgr.GetWindow<BattleTurnTableUI>()!.gameObject.GetAllInChildren<Image>()
        .Count(static image => image.SceneObject is { Name: "m_imgOnSelect", ActiveInHierarchy: true });

    [Fact]
    public void The_skill_wheel_always_highlights_as_many_fields_as_there_are_skills()
    {
        Enter();
        Mgr.ShowWindowAsync<BattleTurnTableUI>(static window => window.Init(new() { GID = 1, WillLearnSkillList = { 11, 21, 12 } }));
        // As over a paused battle.
        Clock.TimeScale = 0;
        Until(() => HighlightCount > 0, "the lights", faster: 3);
        Frame(0.05f);
        Assert.Contains(Mgr.GetWindow<BattleTurnTableUI>()!.gameObject.GetAllInChildren<ParticleSystem>(), static gold => gold.Count > 0);
        // 70 ticks of 0.05 s watch the lights for 3.5 s, so a single tick with a light too few or
        // too many fails.
        for (var tick = 0; tick < 70; tick++)
        {
            Assert.Equal(3, HighlightCount);
            Frame(0.05f);
        }
    }
}
