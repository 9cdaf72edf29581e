namespace BattleCore.Tests;

public class FlyBulletTests
{
    public static TheoryData<string, Action<SkillBulletData>, int[]> Hits => new()
    {
        { "ends with its first hit", _ => { }, [40, 0, 0, 0] },
        { "pierces and weakens", data => (data.m_hitActorType, data.m_hitThroughCount, data.m_hitActorDamageRatio) = (SkillBulletHitActorType.HitThrough, 2, FP.Half), [40, 20, 10, 0] },
        { "jumps to the nearest", data => (data.m_hitActorType, data.m_reflectEnemyCount) = (SkillBulletHitActorType.HitReflect, 2), [40, 40, 40, 0] },
        { "bounces off a wall", data => (data.m_hitActorType, data.m_hitThroughCount, data.m_sceneReflectCount, data.m_hitSceneDamageRatio) = (SkillBulletHitActorType.HitThrough, -1, 1, FP.Half), [60, 60, 60, 0] },
        { "comes back to its caster", data => (data.m_hitActorType, data.m_hitThroughCount, data.m_shootRange, data.m_flyBack) = (SkillBulletHitActorType.HitThrough, -1, 5, true), [80, 80, 0, 0] },
        { "follows its target", data => (data.m_lockTarget, data.m_lockTargetDegreeSpeed, data.m_initMoveSpeed) = (true, 720, 5), [0, 0, 0, 40] },
        { "flies over some and comes down", data => (data.m_hasGravity, data.m_gravity, data.m_gravityHitDistance, data.m_shootFlyTime) = (true, 10, 7, FP.EN1), [0, 0, 0, 0] },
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
        Assert.True(damages.SequenceEqual(targets.Select(target => 100 - target.ActorData.HP)), what + ": " + string.Join(' ', targets.Select(target => 100 - target.ActorData.HP)));
    }
}
