/*
 * Checks areas that damage, pull or shield, and the beam, which uses the same kind of hit test
 * along its length. CreateArea builds the settings with a life of two seconds, and each test
 * changes what it needs. BulletBattle then runs either until no bullet is left, for total damage,
 * or for a given time, when an area must be examined while it lives. Damage is read as the health
 * lost by targets in a fixed order.
 */
namespace BattleCore.Tests;

public class ShootPointTests
{
    /// <summary>Creates an area around the caster that lasts two seconds.</summary>
    private static SkillElemShootPoint CreateArea(Action<SkillElemShootPoint>? more = null)
    {
        var elem = new SkillElemShootPoint();
        elem.m_shootPointLife.m_lifeType = SkillShootPointLifeType.LifeSepearte;
        elem.m_shootPointLife.m_lifeTime = 2;
        // The change comes last, so a test can also replace the lifetime set above.
        more?.Invoke(elem);
        return elem;
    }

    /// <summary>
    /// The damages belong to targets 2 ahead, 2 behind and 5 ahead. One hit does a quarter of the
    /// attack, 40 / 4 = 10. A start delay of 5 exceeds the life of 2, so that area fires just once,
    /// at its end.
    /// </summary>
    public static TheoryData<string, Action<SkillElemShootPoint>, int[]> Areas => new()
    {
        { "once, when it ends", elem => elem.m_shootFireCount.m_delayStart = 5, [10, 10, 0] },
        { "three times", elem => (elem.m_shootFireCount.m_fireCount, elem.m_shootFireCount.m_fireInterval) = (3, FP.Half), [30, 30, 0] },
        {
            "no actor too often",
            elem =>
            {
                var fire = elem.m_shootFireCount;
                // Zero sets no fixed number of fires, so the lifetime ends them.
                fire.m_fireCount = 0;
                fire.m_fireInterval = FP.EN1;
                // The area fires every 0.1 seconds but may hit the same actor only once a second.
                // That gives two hits in two seconds, 20 damage.
                fire.m_minTargetImpactDurTime = FP.One;
            },
            [20, 20, 0]
        },
        {
            "so many times",
            elem =>
            {
                (elem.m_impactData.m_hitType, elem.m_impactData.m_HitNum) = (HitType.HIT_NUM_KILL, 3);
                (elem.m_shootFireCount.m_fireCount, elem.m_shootFireCount.m_fireInterval) = (0, FP.Half);
            },
            [20, 20, 0]
        },
        { "in a sector", elem => elem.m_shootTestParam.m_type = SkillShootTestType.SHOOTTEST_RANGE, [10, 0, 0] },
        {
            "where it grows to",
            elem =>
            {
                // The delay gives the area a second to grow. Only then does it reach the target at
                // 5, which the other cases miss.
                elem.m_shootFireCount.m_delayStart = 1;
                (elem.m_position.m_ScaleParam.m_ScaleRotateType, elem.m_position.m_ScaleParam.m_movescaleSpeed) = (SkillScaleType.SCALE_OUT_WARD, 1);
            },
            [10, 10, 10]
        },
    };

    [Theory]
    [MemberData(nameof(Areas))]
    public void Each_kind_of_area_damages_the_expected_targets(string what, Action<SkillElemShootPoint> setUp, int[] damages)
    {
        using var shots = new BulletBattle();
        MonsterEntity[] targets = [shots.AddTarget(0, 2), shots.AddTarget(0, -2), shots.AddTarget(0, 5)];
        shots.Bullets.CreateShootPointBullet(shots.Base, CreateArea(setUp), target: null, sharedLimit: null, FP.One / 4, 1);
        shots.RunUntilBulletsEnd();
        int[] found = [.. targets.Select(target => 100 - target.ActorData.HP)];
        Assert.True(damages.SequenceEqual(found), $"{what}: {string.Join(' ', found)}");
    }

    [Theory]
    [InlineData(SkillDispTargetType.SkillTargetSelf, true, false)]
    [InlineData(SkillDispTargetType.SkillTargetMate, false, true)]
    [InlineData(SkillDispTargetType.SkillTargetPetOwner, true, true)]
    public void Areas_can_target_the_casters_own_side(SkillDispTargetType type, bool meansHimself, bool meansHisMate)
    {
        using var shots = new BulletBattle();
        // The pet makes the mate a pet owner for the last case.
        var mate = shots.Battle.AddPlayer(2, more: static param => param.m_petList.Add(new() { m_petID = 7 }));
        shots.RunFor(0.1f);
        ActorEntity[] near = [shots.Player, mate, shots.AddTarget(0, 2)];
        // Health is noted after the short run, just before the area is created.
        int[] before = [.. near.Select(actor => actor.ActorData.HP)];
        shots.Bullets.CreateShootPointBullet(shots.Base, CreateArea(elem => elem.m_targetType = type), target: null, sharedLimit: null, 1, 1);
        shots.RunUntilBulletsEnd();
        // Lower health means that the area hit. The monster must stay unharmed in all cases,
        // though it stands within reach.
        Assert.Equal([meansHimself, meansHisMate, false], near.Zip(before, (actor, health) => actor.ActorData.HP < health));
    }

    [Theory]
    [InlineData(SkillImpactType.HIT_MOVE_NO_IMPACT, BulletBattle.Harmless, 0)]
    [InlineData(SkillImpactType.HIT_MOVE_NO_IMPACT, 0, 2)]
    [InlineData(SkillImpactType.HIT_MOVE, 0, 2)]
    public void An_area_pulls_enemies_to_its_centre_unless_it_needs_damage(SkillImpactType type, int damageIndex, int distance)
    {
        using var shots = new BulletBattle();
        var target = shots.AddTarget(2, 0);
        shots.RunFor(1);
        // The damage index picks a row of the skill's damage data. Only the harmless row together
        // with HIT_MOVE_NO_IMPACT pulls here. In the other cases the target stays at 2.
        var whirl = CreateArea(elem => (elem.m_impactData.m_ImpactType, elem.m_impactData.m_damageIndex) = (type, damageIndex));
        shots.Bullets.CreateShootPointBullet(shots.Base, whirl, new TSVector(0, 0, 0), TSVector.forward, null);
        // One second is less than the area's life, so the position is read while it still acts.
        shots.RunFor(1);
        Assert.Equal(distance, target.Position.x.AsFloat(), 0.4f);
    }

    [Fact]
    public void An_orbiting_area_follows_its_distance_settings()
    {
        using var shots = new BulletBattle();
        var area = shots.Bullets.CreateShootPointBullet(shots.Base, CreateArea(elem =>
        {
            // The area must outlive the six seconds of sampling.
            elem.m_shootPointLife.m_lifeTime = 9;
            elem.m_shootFireCount.m_fireCount = 0;
            var rotate = elem.m_position.m_rotateParma;
            (elem.m_position.m_moveType, rotate.m_distance) = (SkillShootPointPosMoveType.FollowActorRotate, 1);
            rotate.m_exParam.m_distType = SkillShootPointDistType.MoveOnce;
            // The distance grows from 1 to 3 at 2 units a second, so the outer position is reached
            // after one second.
            rotate.m_exParam.m_targetDis = 3;
            rotate.m_exParam.m_initSpeed = 2;
            rotate.m_exParam.m_isBacktrackLoop = true;
            (rotate.m_exParam.m_backtrackParam.m_backtrackCnt, rotate.m_exParam.m_backtrackParam.m_maxValKeepTime) = (1, 1);
        }), target: null, sharedLimit: null, 1, 1)!;

        float[] distances = [.. Enumerable.Range(0, 6).Select(_ =>
        {
            // Every sample first runs one second, so the values belong to seconds 1 to 6.
            shots.RunFor(1);
            return MathF.Round((area.transform.position - shots.Player.Position).magnitude.AsFloat(), 1);
        })];
        // The area is out at 1, held there until 2, back at distance 1 at 3 and out again at 4.
        // The one return is then used up, so it stays at 3.
        Assert.Equal([3f, 3f, 1f, 3f, 3f, 3f], distances);
    }

    [Fact]
    public void A_shield_stops_the_other_sides_bullets()
    {
        using var shots = new BulletBattle();
        var archer = shots.AddTarget(0, 9);
        // The shield lies around the player and lasts two seconds, like any area from CreateArea.
        shots.Bullets.CreateShootPointBullet(shots.Base, CreateArea(elem => elem.m_disableImpact = true), target: null, sharedLimit: null, 1, 1);
        var enemy = shots.Bullets.CreateBaseParam(archer, TestTables.Bite, shots.Base.attrData);
        var elem = new SkillElemBullet();
        for (var i = 0; i < 2; i++)
        {
            var fly = CreatFlyBulletParam.CreateParam(elem, null);
            (fly.initPos, fly.initForward) = (archer.Position, TSVector.back);
            shots.Bullets.CreateFlyBullet(enemy, fly);
            // This waits for the shield too, because it is in the same list. The first bullet
            // therefore meets the shield, and the second finds it gone.
            shots.RunUntilBulletsEnd();
            // No damage is expected in round 0 and 10 in round 1, out of the player's 200 HP.
            Assert.Equal(i * 10, 200 - shots.Player.ActorData.HP);
        }
    }

    [Fact]
    public void A_beam_extends_to_the_first_wall_and_hits_along_its_length()
    {
        using var shots = new BulletBattle();
        MonsterEntity[] targets = [shots.AddTarget(0, 2), shots.AddTarget(0, 6), shots.AddTarget(0, 9), shots.AddTarget(2, 4)];
        // The wall stands between the targets at 6 and 9, so the last one in line is out of the
        // beam's reach.
        shots.AddWall(8);
        var elem = new SkillElemBullet();
        elem.m_bulletData.m_bulletType = SkillBulletType.RayBullet;
        elem.m_bulletTestParam.m_hasShootPoint = true;
        elem.m_bulletTestParam.m_shootTestParam.m_type = SkillShootTestType.SHOOTTEST_DYNAMIC_RAY;
        // The delay lets the beam reach its full length before it hits. Otherwise the target at 6
        // could be missed.
        elem.m_bulletTestParam.m_shootFireCount.m_delayStart = 1;
        var fly = CreatFlyBulletParam.CreateParam(elem, null);
        (fly.initPos, fly.initForward) = (shots.Player.Position, TSVector.forward);
        var ray = shots.Bullets.CreateRayBullet(shots.Base, fly)!;
        var bound = new BoundRay(ray);
        shots.RunFor(2);
        // The wall is 0.1 thick around 8, so its near face is at 7.95, and the beam ends just
        // before it.
        Assert.Equal(7.94f, ray.transform.position.z.AsFloat(), 0.01f);
        // The target at (2, 4) is beside the beam and stays unharmed, like the one behind the
        // wall.
        Assert.Equal([40, 40, 0, 0], targets.Select(target => 100 - target.ActorData.HP));

        // The ray is ended through its binding, and the bullet must leave the list soon after.
        bound.End();
        shots.RunFor(0.1f);
        Assert.Empty(shots.Bullets.m_listBullet);
    }
}
