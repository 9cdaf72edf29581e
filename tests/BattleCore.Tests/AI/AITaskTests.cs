/*
 * Checks how monsters choose targets, approach them and search for places to move to. Tests either
 * advance a simulated battle to a given frame and inspect the actors, or call the AI helpers
 * directly on the battle's collision world. xUnit creates a new instance for each test, so
 * colliders and actors added by one test don't reach another.
 */
namespace BattleCore.Tests.AI;

public sealed class AITaskTests : IDisposable
{
    private readonly TestBattle m_battle = new();

    public void Dispose() => m_battle.Dispose();

    [Fact]
    public void A_wolf_approaches_and_attacks_the_player()
    {
        var player = m_battle.AddPlayer();
        var wolf = m_battle.AddMonster(TestTables.Wolf, new TSVector(0, 0, 4));
        var bites = 0;
        wolf.Event.AddEventListener<uint, UseActiveSkillEventParam>(ActorEntityEventType.UseActiveSkill, (skillId, _) =>
        {
            Assert.Equal(TestTables.Bite, skillId);
            bites++;
        });
        // RunTo takes a frame number counted from the start of the battle, not a number of frames
        // to add.
        m_battle.RunTo(12);
        Assert.True(wolf.Target == player);
        m_battle.RunTo(300);
        Assert.InRange(TSVector.Distance(wolf.Position, player.Position).AsFloat(), 0.5f, 0.8f);
        Assert.InRange(bites, 2, 4);
    }

    [Fact]
    public void An_actor_at_its_targets_position_keeps_a_valid_direction()
    {
        var player = m_battle.AddPlayer();
        var wolf = m_battle.AddMonster(TestTables.Wolf, new TSVector(0, 0, 1));
        for (uint frame = 1; frame < 300; frame++)
        {
            // With both actors at one point, the vector between them is zero and has no direction.
            // Repeating this before each step checks that Forward keeps length 1 regardless.
            wolf.Position = player.Position;
            m_battle.RunTo(frame);
            Assert.Equal(1, wolf.Forward.magnitude.AsFloat(), 0.01f);
        }
    }

    /// <summary>An enclosed actor must stop searching. The number of random draws is part of the simulation.</summary>
    [Fact]
    public void Searching_a_free_position_has_a_limited_number_of_tries()
    {
        var context = m_battle.Context;
        // Both distances are 5, so the result lies 5 from the centre whichever direction is drawn.
        Assert.True(AIHelper.GetRandomValidPos(context, 5, 5, TSVector.zero, out var pos, 2, true, 9, false));
        Assert.Equal(5, pos.magnitude.AsFloat(), 0.01f);

        context.world.AddCircleCollider("cell", new TSVector2(1, 0), TSVector2.right, FP.Half, BattleLayer.BounderLayer, Physics2D.BodyType.Static, 0);
        // Sixty circles at steps of 6 degrees stand about 0.105 apart on a circle of radius 1.
        // With a size of 0.2 they overlap, so the ring around the origin has no gap.
        for (var i = 0; i < 60; i++)
        {
            var angle = i * 6 * FP.Deg2Rad;
            var place = new TSVector2(FP.Cos(angle), FP.Sin(angle));
            context.world.AddCircleCollider("cell", place, TSVector2.right, FP.EN1 * 2, BattleLayer.BounderLayer, Physics2D.BodyType.Static, 0);
        }

        Assert.False(AIHelper.GetRandomValidPos(context, 5, 5, TSVector.zero, out pos, 2, true, 4, false));
        Assert.Equal(TSVector.zero, pos);
        Assert.False(AIHelper.GetRandomForward(context, 0, 360, TSVector.zero, out _, 2, 4));
        // The same ring rules out no direction when the length to check is 0 instead of 2.
        Assert.True(AIHelper.GetRandomForward(context, 0, 360, TSVector.zero, out _, 0, 4));
    }

    [Fact]
    public void A_movement_target_is_placed_before_a_wall_and_reflected()
    {
        // The wall is 2 wide around x = 11, so its near side is at x = 10. Keeping a distance of
        // 0.5 gives 9.5.
        m_battle.Context.world.AddBoxCollider(
            "wall", new TSVector2(11, 0), TSVector2.right, new TSVector2(2, 99), BattleLayer.BounderLayer, Physics2D.BodyType.Static, 0);
        var dir = TSVector.right;
        Assert.Equal(9.5f, AIHelper.GetMovePosByDir(m_battle.Context, TSVector.zero, ref dir, 30, FP.Half, true).x.AsFloat(), 0.01f);
        // The first call turned dir around through the ref parameter, so this one runs the full 30
        // the other way.
        Assert.Equal(-30, AIHelper.GetMovePosByDir(m_battle.Context, TSVector.zero, ref dir, 30, FP.Half, true).x.AsFloat(), 0.01f);
    }

    [Fact]
    public void Monsters_target_the_player_whose_pets_did_most_damage()
    {
        static void AddPet(PlayerCreateParam param) => param.m_petList.Add(new PetCreateParam { m_petID = 7 });
        var near = m_battle.AddPlayer(1, new TSVector(1, 0, 0), AddPet);
        var far = m_battle.AddPlayer(2, new TSVector(4, 0, 0), AddPet);
        var wolf = m_battle.AddMonster(TestTables.Wolf);
        // The AI is paused so that the wolf doesn't act by itself while the hits are counted.
        wolf.GetCmpt<AICmpt>()!.PauseAI();
        m_battle.RunTo(1);
        ActorEntity[] pets = [.. m_battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideAtk).OfType<PetEntity>()];

        // Direct attacks don't count; near damage weighs twice.
        TestBattle.Hit(wolf, 50, far);
        Assert.Equal(HatredType.None, wolf.GetCmpt<ActorHatredCmpt>()!.CurHatredType);
        // The near player's pet scores 10 * 2 = 20 against 15 for the other, so the smaller hit
        // wins.
        TestBattle.Hit(wolf, 10, pets[0]);
        TestBattle.Hit(wolf, 15, pets[1]);
        m_battle.RunTo(35);
        Assert.True(wolf.Target == near);

        // The hit exceeds the player's HP. The target must change at once, as no frame runs before
        // the check.
        TestBattle.Hit(near, 500);
        Assert.True(wolf.Target == far);
        TestBattle.Hit(far, 500);
        Assert.Equal(HatredType.None, wolf.GetCmpt<ActorHatredCmpt>()!.CurHatredType);
    }
}
