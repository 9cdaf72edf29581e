namespace BattleCore.Tests;

public class FlyBulletTests
{
    public static TheoryData<string, Action<SkillBulletData>, int[]> Hits => new()
    {
        { "ends with its first hit", _ => { }, [40, 0, 0, 0] },
        {
            "pierces and weakens",
            data => (data.m_hitActorType, data.m_hitThroughCount, data.m_hitActorDamageRatio) = (SkillBulletHitActorType.HitThrough, 2, FP.Half),
            [40, 20, 10, 0]
        },
        { "jumps to the nearest", data => (data.m_hitActorType, data.m_reflectEnemyCount) = (SkillBulletHitActorType.HitReflect, 2), [40, 40, 40, 0] },
        {
            "bounces off a wall",
            data => (data.m_hitActorType, data.m_hitThroughCount, data.m_sceneReflectCount, data.m_hitSceneDamageRatio)
                = (SkillBulletHitActorType.HitThrough, -1, 1, FP.Half),
            [60, 60, 60, 0]
        },
        {
            "comes back to its caster",
            data => (data.m_hitActorType, data.m_hitThroughCount, data.m_shootRange, data.m_flyBack) = (SkillBulletHitActorType.HitThrough, -1, 5, true),
            [80, 80, 0, 0]
        },
        { "follows its target", data => (data.m_lockTarget, data.m_lockTargetDegreeSpeed, data.m_initMoveSpeed) = (true, 720, 5), [0, 0, 0, 40] },
        {
            "flies over some and comes down",
            data => (data.m_hasGravity, data.m_gravity, data.m_gravityHitDistance, data.m_shootFlyTime) = (true, 10, 7, FP.EN1),
            [0, 0, 0, 0]
        },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void A_bullet(string what, Action<SkillBulletData> setUp, int[] damages)
    {
        using var shots = new Shots();
        MonsterEntity[] targets = [shots.AddTarget(0, 2), shots.AddTarget(0, 4), shots.AddTarget(0, 6), shots.AddTarget(2, 5)];
        shots.AddWall(8);
        var elem = new SkillElemBullet();
        setUp(elem.m_bulletData);
        shots.Fire(elem, fly => fly with { target = targets[3] });
        shots.RunOut();
        int[] found = [.. targets.Select(target => 100 - target.ActorData.HP)];
        Assert.True(damages.SequenceEqual(found), $"{what}: {string.Join(' ', found)}");
    }

    [Fact]
    public void A_bullet_rebounds_at_the_edge_of_the_screen()
    {
        using var shots = new Shots(context => new NarrowLevel(context));
        MonsterEntity target = shots.AddTarget(0, -3);
        var elem = new SkillElemBullet();
        (elem.m_bulletData.m_bulletScopeType, elem.m_bulletData.m_reboundCount, elem.m_bulletData.m_hitActorType, elem.m_bulletData.m_hitThroughCount)
            = (BulletScopeType.TouchReflect, 2, SkillBulletHitActorType.HitThrough, -1);
        shots.Fire(elem);
        shots.RunOut();
        Assert.Equal(20, target.ActorData.HP); // on its way to the lower edge and back; then it leaves at the upper one
    }

    /// <summary>Shows five units up and down.</summary>
    private sealed class NarrowLevel(BattleContext context) : BattleLevelLogic(context)
    {
        public override bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) => FP.Abs(bulletPos.y) <= 5;

        public override bool GetIntersectionPoint(
            in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal)
        {
            reflectNormal = pointTwo.y > FP.Zero ? TSVector.back : TSVector.forward;
            return true;
        }
    }
}
