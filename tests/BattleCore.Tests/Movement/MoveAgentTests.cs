/*
 * Checks how actors move in a simulated battle: player input, walls, pushing, translations,
 * ordered paths and a crowd. A test sets up walls and actors in its own TestBattle, gives a
 * command, lets frames pass with RunTo and then compares positions and states. RunTo takes the
 * frame to reach, not a number of frames, so only Walk, which adds to the current frame, can be
 * chained without counting. Wall positions are centres and their sizes are full widths.
 */
namespace BattleCore.Tests.Movement;

public sealed class MoveAgentTests : IDisposable
{
    private readonly TestBattle m_battle = new();

    public void Dispose() => m_battle.Dispose();

    /// <summary>Moves the actor for some frames. The direction is in hundredths of a degree, from +x towards +z.</summary>
    private void Walk(ActorEntity actor, ushort degree100, uint frames)
    {
        m_battle.Input.SetInputMoveCmd(actor, true, degree100);
        m_battle.RunTo(m_battle.Step.CurrFrameId + frames);
        m_battle.Input.SetInputMoveCmd(actor, false, 0);
        // One more frame is simulated after the stop command, so that the actor has handled it
        // before a test looks at its state or position.
        m_battle.RunTo(m_battle.Step.CurrFrameId + 1);
    }

    private void AddWall(float x, float z, float width, float depth) => m_battle.Context.levelMapGrid2dMgr.AddBoxCollider(
        TSVector2.FromFloat(x, z), TSVector2.FromFloat(width, depth), BattleLayer.ColliderSceneBoxLayer, 0, null);

    private static void AssertAt(float x, float z, ActorEntity actor)
    {
        // The tolerance of 0.02 is a fifth of the 0.1 that a player covers in one frame, so a walk
        // that is one frame too long or too short fails.
        Assert.Equal(x, actor.Position.x.AsFloat(), 0.02f);
        Assert.Equal(z, actor.Position.z.AsFloat(), 0.02f);
    }

    [Fact]
    public void A_player_walks_while_there_is_input()
    {
        var player = m_battle.AddPlayer();
        Walk(player, 0, 30);
        AssertAt(3, 0, player);
        Assert.Equal(1, player.Forward.x.AsFloat(), 0.01f);
        Assert.Equal(ActorStateID.Idle, player.CurrState);
        // The frames without input must add nothing to the 3 units walked in the first 30 frames.
        m_battle.RunTo(60);
        AssertAt(3, 0, player);
    }

    [Fact]
    public void Walls_stop_actors_head_on_and_let_them_slide_at_an_angle()
    {
        AddWall(2, 0, 1, 20);
        var player = m_battle.AddPlayer();
        Walk(player, 0, 30);
        // The wall is centred on x = 2 and 1 wide, so its near face is at 1.5. The player stops
        // 0.4 before it.
        AssertAt(1.1f, 0, player);

        // Sliding is a third faster than the component along the wall: 3 * sin 30 * 1.3.
        Walk(player, 3000, 30);
        AssertAt(1.18f, 1.95f, player);
    }

    /// <summary>Walks into the walls of a closed field from all directions.</summary>
    [Fact]
    public void Nobody_gets_stuck_at_a_wall()
    {
        // The inner faces are at x = -8.5 and 8.5 and at z = -13.5 and 13.5. The walls meet
        // exactly at the corners, which leaves a closed field of 17 by 27.
        foreach (var side in new[] { -1, 1 })
        {
            AddWall(side * 9, 0, 1, 27);
            AddWall(0, side * 14, 17, 1);
        }

        var player = m_battle.AddPlayer();
        var caught = new List<string>();
        for (ushort degree100 = 500; degree100 < 36000; degree100 += 500)
        {
            player.Position = new TSVector(FP.One, 0, FP.EN1 * 2);
            // 300 frames are enough for 30 units, more than the field is long, so the player
            // reaches a wall and keeps pressing against it.
            Walk(player, degree100, 300);
            var end = player.Position;
            // Directions below 180 degrees lead towards +z, so the way back is 270 degrees,
            // towards -z; the others go back at 90 degrees. A free player covers 3 units in 30
            // frames, and less than 1 counts as stuck.
            Walk(player, (ushort)(degree100 < 18000 ? 27000 : 9000), 30);
            if ((player.Position - end).magnitude < 1)
                caught.Add($"{degree100 / 100} at {end}");
        }

        // Failures are collected first, so that one run reports each direction that got stuck and
        // where.
        Assert.Empty(caught);
    }

    [Fact]
    public void Monsters_are_pushed_at_half_speed_or_walked_around()
    {
        var player = m_battle.AddPlayer();
        var wolf = m_battle.AddMonster(TestTables.Charger, new TSVector(1, 0, 0));
        Walk(player, 0, 60);
        // Unhindered, 60 frames would give 6 units. The player walks about 0.4 freely until he
        // touches the monster, and then pushes it for 56 frames at 0.05, which makes about 3.2.
        Assert.InRange(player.Position.x.AsFloat(), 2.9f, 3.6f);
        Assert.InRange((wolf.Position.x - player.Position.x).AsFloat(), 0.5f, 0.7f);
        Assert.Equal(FP.Zero, wolf.Position.z);

        wolf.Position = new TSVector(0, 0, -5);
        // A monster that can't be pushed has to stay exactly where it is, while the player, who
        // starts 2 units before it, must get past it.
        wolf.MoveCmpt!.Agent.m_canBePushMoved = false;
        player.Position = new TSVector(0, 0, -7);
        Walk(player, 9000, 60);
        Assert.Equal(new TSVector(0, 0, -5), wolf.Position);
        Assert.True(player.Position.z > -4);
    }

    [Fact]
    public void Translations_cover_the_whole_distance_or_none_and_can_be_reflected()
    {
        AddWall(3, 0, 1, 20);
        var player = m_battle.AddPlayer();
        m_battle.RunTo(1);
        // The wall's near face is at 2.5, so a translation of 3 doesn't fit. Without reflection it
        // is refused as a whole, and the player isn't moved up to the wall.
        Assert.False(player.MoveCmpt!.StartTranslateDir(TSVector.right, 3, colliderWithEnemy: false, colliderWallReflect: false));
        AssertAt(0, 0, player);
        Assert.True(player.MoveCmpt.StartTranslateDir(TSVector.right, 3, colliderWithEnemy: false, colliderWallReflect: true));
        // Reflection turns the whole translation round: the player ends 3 units to the left of his
        // start, not at a point bounced off the wall, and faces that way.
        AssertAt(-3, 0, player);
        Assert.Equal(TSVector.left, player.Forward);

        m_battle.AddMonster(TestTables.Wolf, new TSVector(-5, 0, 0));
        // The monster at -5 lies on the way from -3 to -7. It blocks the translation only if
        // enemies are to be collided with, as the same call without that flag shows.
        Assert.False(player.MoveCmpt.StartTranslateDir(TSVector.left, 4, colliderWithEnemy: true, colliderWallReflect: false));
        Assert.True(player.MoveCmpt.StartTranslateDir(TSVector.left, 4, colliderWithEnemy: false, colliderWallReflect: false));
    }

    [Fact]
    public void A_path_ends_on_its_point_or_at_the_stop_distance()
    {
        var monster = m_battle.AddMonster(TestTables.Charger);
        m_battle.RunTo(10);
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, new TSVector(2, 0, 0), FP.Zero);
        m_battle.RunTo(50);
        // Compared without tolerance: with a stop distance of zero, the path must end on the very
        // point and not a step before or after it.
        Assert.Equal(new TSVector(2, 0, 0), monster.Position);
        Assert.Equal(ActorStateID.Idle, monster.CurrState);

        ActorEntityEventHelper.SendCtrlMoveToPos(monster, TSVector.zero, 1);
        m_battle.RunTo(90);
        Assert.InRange(monster.Position.x.AsFloat(), 0.85f, 1f);
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, monster.Position, FP.Zero);
        // No frame is run after this order, so a path to the actor's own position has to leave it
        // idle at once.
        Assert.Equal(ActorStateID.Idle, monster.CurrState);
    }

    /// <summary>A blocked actor must not keep walking on the spot.</summary>
    [Fact]
    public void A_movement_blocked_by_a_wall_ends_after_a_while()
    {
        AddWall(2, 0, 1, 20);
        var monster = m_battle.AddMonster(TestTables.Charger);
        m_battle.RunTo(10);
        ActorEntityEventHelper.SendCtrlMoveToPos(monster, new TSVector(4, 0, 0), FP.Zero);
        monster.MoveCmpt!.Agent.MarkNeedCheckStepCollider();
        m_battle.RunTo(60);
        // The target lies behind the wall, so it can't be reached. The monster may still be trying
        // at frame 60, but must have given up by frame 120.
        Assert.Equal(ActorStateID.Move, monster.CurrState);
        m_battle.RunTo(120);
        Assert.Equal(ActorStateID.Idle, monster.CurrState);
        Assert.InRange(monster.Position.x.AsFloat(), 0.9f, 1.2f);
    }

    /// <summary>Compares a hash of all positions, because recorded battles must replay exactly.</summary>
    [Fact]
    public void The_movement_of_a_crowd_is_unchanged()
    {
        var player = m_battle.AddPlayer();
        AddWall(4, 3, 2, 2);
        // Makes a grid of six columns and five rows, x from 0 to 5 and z from 2 to 6. It overlaps
        // the wall, which covers x from 3 to 5 and z from 2 to 4.
        for (var i = 0; i < 30; i++)
            m_battle.AddMonster(TestTables.Charger, new TSVector(i % 6, 0, i / 6 + 2)).MoveCmpt!.NeedFlockWithSelfSide = true;

        m_battle.Input.SetInputMoveCmd(player, true, 5000);
        for (uint frame = 10; frame <= 150; frame += 10)
        {
            m_battle.RunTo(frame);
            // The target is renewed every ten frames because the player keeps walking, while an
            // order holds only his position at that moment.
            foreach (var monster in m_battle.Context.actorMgr.GetAllActorsBySide(ActorEntitySide.SideDef))
                ActorEntityEventHelper.SendCtrlMoveToPos(monster, player.Position, FP.Half);
        }

        long sum = 0;
        foreach (var actor in m_battle.Context.actorMgr.GetAllActors())
            sum = unchecked(sum * 31 + actor.Position.x.RawValue + actor.Position.z.RawValue * 7);

        Assert.Equal(-8458853826182697161, sum);
    }
}
