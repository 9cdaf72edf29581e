/*
 * Checks how the actor manager spreads updates over frames, removes the dead and searches for
 * neighbours. Each test creates its own battle and disposes it at the end, so actor ids start
 * afresh and can be compared as fixed numbers.
 */
namespace BattleCore.Tests.Actors;

public class ActorEntityMgrTests
{
    [Fact]
    public void Players_update_every_frame_and_monsters_in_turns()
    {
        using var battle = new TestBattle();
        var mgr = battle.Context.actorMgr;
        ActorEntity player = battle.AddPlayer();
        ActorEntity even = battle.AddMonster(TestTables.Wolf);
        ActorEntity odd = battle.AddMonster(TestTables.Wolf);
        // The ids are checked first because the turns expected below depend on them.
        Assert.Equal([2u, 3u, 4u], new[] { player, even, odd }.Select(a => a.ActorID));

        // With a ratio of 2, a monster updates in every second frame and gets a step of two
        // frames, written as 4. The two monsters alternate, so the load is shared and no time is
        // lost.
        Assert.Equal("2222 .4.4 4.4.", Schedule(0));
        // With a ratio of 4, the monsters update in frames 3 and 4, with a step of four frames,
        // written as 8.
        Assert.Equal("2222 ..8. ...8", Schedule(2));

        // Time steps in units of half a frame.
        string Schedule(byte mode)
        {
            battle.Context.skipFrameMode = mode;
            battle.Context.skipFrameRatio = mode == 2 ? 4 : 2;
            return string.Join(' ', new[] { player, even, odd }.Select(actor => string.Concat(Enumerable.Range(1, 4).Select(frame =>
                mgr.IsNeedSkipFrame(actor, (uint)frame, out var dt) ? "." : (dt / battle.Context.deltaTime * 2).AsInt().ToString()))));
        }
    }

    [Fact]
    public void Dead_actors_are_removed_after_their_time_and_compare_equal_to_null()
    {
        using var battle = new TestBattle();
        ActorEntity monster = battle.AddMonster(TestTables.Wolf);
        var id = monster.ActorID;
        monster.ConfigData.m_diedDestroyTime = 1;
        battle.RunTo(10);
        TestBattle.Hit(monster, 100);
        Assert.True(monster.IsDied);
        Assert.False(monster.ColliderEnable);

        // Death at frame 10 plus one second of 30 frames gives frame 40. The actor must still be
        // found just before it and be gone just after.
        battle.RunTo(39);
        Assert.NotNull(battle.Context.actorMgr.GetActorById(id));
        battle.RunTo(41);
        Assert.Null(battle.Context.actorMgr.GetActorById(id));
        Assert.Null(monster.AddCmpt<TeamGainCmpt>());
        // The variable still holds the object, so the comparison has to go through the == operator
        // of the actor type. Assert.Null would look at the reference and fail.
        Assert.True(monster == null);
    }

    [Fact]
    public void Searches_return_the_nearest_actors_first_then_the_lower_id()
    {
        using var battle = new TestBattle();
        var mgr = battle.Context.actorMgr;
        battle.AddPlayer();
        // The actors at -1 and 1 are equally near, so the lower id, ids[1], must come first. The
        // one at 3 was created first but is farther away.
        uint[] ids = [.. new[] { 3, -1, 1, 9 }.Select(x => battle.AddMonster(TestTables.Fence, new TSVector(x, 0, 0)).ActorID)];
        var enemies = new ActorEntitySideFilter(ActorEntitySide.SideAtk, true);
        var found = new List<ActorEntity>();
        battle.RunTo(10);

        // A distance of 0 means no limit: the actor at 3 is found too, and the count of 3 leaves
        // out the one at 9.
        mgr.FindNearActorBySide(TSVector.zero, enemies, distance: 0, targetNum: 3, ignoreActor: null, forSkillTarget: true, found);
        Assert.Equal([ids[1], ids[2], ids[0]], found.Select(a => a.ActorID));
        // The list is reused, so a search must replace earlier results instead of adding to them.
        mgr.FindNearActorBySide(TSVector.zero, enemies, distance: 2, targetNum: 9, ignoreActor: null, forSkillTarget: true, found);
        Assert.Equal([ids[1], ids[2]], found.Select(a => a.ActorID));
        mgr.FindNearActor(TSVector.zero, enemies, distance: 4, targetNum: 9, ignoreActor: null, forSkillTarget: true, found);
        Assert.Equal([ids[1], ids[2], ids[0]], found.Select(a => a.ActorID));
        mgr.FindNearActor(TSVector.zero, enemies, distance: 4, targetNum: 1, ignoreActor: mgr.GetActorById(ids[1]), forSkillTarget: true, found);
        Assert.Equal([ids[2]], found.Select(a => a.ActorID));
        mgr.FindNearActor(TSVector.zero, enemies, distance: FP.Half, targetNum: 9, ignoreActor: null, forSkillTarget: true, found);
        Assert.Empty(found);
    }
}
