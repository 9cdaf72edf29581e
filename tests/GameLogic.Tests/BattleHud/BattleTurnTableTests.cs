using Engine;
using GameLogic.Tests.Session;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class BattleTurnTableTests : SessionTest
{
    private int Lit => Mgr.GetWindow<BattleTurnTableUI>()!.gameObject.GetAllInChildren<Image>()
        .Count(static image => image.SceneObject is { Name: "m_imgOnSelect", ActiveInHierarchy: true });

    [Fact]
    public void Three_lights_run_for_three_skills_until_they_lie_on_them()
    {
        Enter();
        Mgr.ShowWindowAsync<BattleTurnTableUI>(static window => window.Init(new() { GID = 1, WillLearnSkillList = { 11, 21, 12 } }));
        Until(() => Lit > 0, "the lights", faster: 3);
        for (var tick = 0; tick < 70; tick++)
        {
            Assert.Equal(3, Lit);
            Frame(0.05f);
        }
    }
}
