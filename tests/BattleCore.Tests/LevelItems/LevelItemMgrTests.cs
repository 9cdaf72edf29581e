/*
 * Checks the things that a map places in a level: traps, teleporters and breakable objects. Each
 * test starts a level, puts the player somewhere by setting his position, and runs on. RunTo takes
 * the time since the start of the level, not a duration, so the times within a test rise. What
 * counts is the state just before and just after the expected change.
 */
namespace BattleCore.Tests.LevelItems;

public class LevelItemMgrTests
{
    [Fact]
    public void Traps_affect_actors_standing_on_them()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Plain));
        run.RunTo(0.2f);
        Assert.Empty(run.Player.BuffMgr!.Buffs);
        run.Player.Position = new TSVector(-3, 0, 0);
        run.RunTo(0.3f);
        Assert.Equal(TestBuffs.Strength, Assert.Single(run.Player.BuffMgr.Buffs).BuffID);
    }

    /// <summary>He isn't moved back before he has left the other end.</summary>
    [Fact]
    public void A_teleporter_moves_actors_after_a_delay_and_not_back_at_once()
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Field));
        // Without monsters, nobody else interferes with the player while he waits.
        run.Logic.m_monsterMgr!.DestroyAll();
        var gate = new TSVector(0, 0, 3);
        run.Player.Position = gate;
        run.RunTo(0.9f);
        // He has stood here since the start: after 0.9 seconds he still waits, and by 1.2 he has
        // been moved.
        Assert.Equal(gate, run.Player.Position);
        run.RunTo(1.2f);
        Assert.Equal(-1 * gate, run.Player.Position);

        // Searches find him at the new position, and a tiny movement doesn't count as leaving.
        var found = new List<ActorEntity>();
        run.Battle.Context.actorMgr.FindNearActor(
            -1 * gate, new ActorEntitySideFilter(ActorEntitySide.SideAtk, false), distance: 1, targetNum: 1, ignoreActor: null, forSkillTarget: false, found);
        Assert.Equal([run.Player], found);
        run.RunTo(1.5f);
        var aside = run.Player.Position = new TSVector(FP.EN1, 0, -3);
        // 1.5 seconds are longer than the teleporter's delay, so he would be back by now if the
        // nudge of 0.1 had counted as leaving.
        run.RunTo(3);
        Assert.Equal(aside, run.Player.Position);
        run.Player.Position = TSVector.zero;
        // The level has to run while he is away, or it wouldn't notice that he left. After that,
        // the delay starts anew on his return.
        run.RunTo(3.1f);
        run.Player.Position = -1 * gate;
        run.RunTo(4.3f);
        Assert.Equal(gate, run.Player.Position);
    }

    /// <summary>A broken object respawns after two seconds out of view.</summary>
    [Theory]
    [InlineData(false, 1f, true)]
    [InlineData(true, 1f, false)]
    [InlineData(true, 3f, true)]
    public void Broken_objects_respawn_with_their_map_tile_after_a_time(bool isBroken, float away, bool isThere)
    {
        using var run = new LevelRun(LevelRun.Param(level: TestMaps.Plain));
        run.RunTo(0.5f);
        var jar = Find()!;
        if (isBroken)
            TestBattle.Hit(jar, 500, run.Player);

        run.Player.Position = new TSVector(500, 0, 500);
        run.RunTo(0.6f);
        // Leaving the tile removes the jar in each case, whether it was broken or not. What
        // differs is how soon a new one appears.
        Assert.True(jar.IsDied);
        run.RunTo(0.5f + away);
        run.Player.Position = TSVector.zero;
        run.RunTo(0.8f + away);
        Assert.Equal(isThere, ActorEntityHelper.Exists(Find()));

        // The jar is found by its place, since the old reference stays dead and a respawned one is
        // another entity.
        ActorEntity? Find() => run.Battle.Context.actorMgr.GetAllActors().Find(
            actor => actor.ActorType == ActorEntityType.eMonster && !actor.IsDied && actor.Position == new TSVector(3, 0, 3));
    }
}
