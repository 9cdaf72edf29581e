/*
 * Plays a level in a session until the hero strikes and a killed monster drops something, then
 * leaves it and checks that nothing remains under the battle's root transforms. The waiting
 * conditions call UpdateBattle themselves, so the battle advances with each check.
 */
using BattleCore;
using Engine;
using GameLogic.Tests.Session;
using Q9Game;
using ZorGame;

namespace GameLogic.Tests.Presentation;

public sealed class BattleViewTests : SessionTest
{
    [Fact]
    public void Battle_objects_are_shown_and_removed_after_leaving()
    {
        Fix64LutData.LoadLut(XResource.LoadAsset<DataAsset>("Config/FixLibData/Fix64LutData")!.Bytes);
        var battle = BattleSys.Instance;
        battle.OnInit();
        Enter();
        LevelNetMsgMgr.Instance.StartLevelReq((int)Center.m_curPlayerData!.LevelData.GetNextLevelCfg()!.LevelID, 1);
        Until(() => UpdateBattle() && IsHeroStriking(), "the hero's first strike", 20);
        Until(() => UpdateBattle() && battle.TransCollectItemRoot.ChildCount > 0, "what a killed monster drops", 20);
        Assert.True(battle.TransActorRoot.ChildCount > 1);
        Assert.True(battle.TransSceneRoot.ChildCount > 0);

        battle.BackToHome();
        // The roots are counted after one more step, not directly after leaving.
        Step(0.1f);
        Transform[] roots = [battle.TransActorRoot, battle.TransSceneRoot, battle.TransCollectItemRoot, battle.TransDamageTipRoot];
        Assert.All(roots, static root => Assert.Equal(0, root.ChildCount));
    }

    /// <summary>
    /// While the hero, his animator or its state is missing, the chain gives null, which is not
    /// "strike", so the wait just goes on.
    /// </summary>
    private static bool IsHeroStriking() =>
        ActorManager.Instance.CtrlActor?.Animator?.MainAnimator?.StateOf((int)ActorAnimLayer.SkillLayer) == "strike";

    /// <summary>
    /// Returns true so that it can stand before &amp;&amp; in a waiting condition.
    /// </summary>
    private static bool UpdateBattle()
    {
        BattleSys.Instance.OnUpdate();
        BattleCoreSys.Instance.OnUpdate();
        return true;
    }
}
