/*
 * Fires single bullets at standing monsters and compares the health they lose. The table holds a
 * name, a change to the bullet's data and the damage for each target. BulletBattle supplies the
 * player, the targets and the wall, and runs until no bullet is left. A second test uses a level
 * with a narrow visible area to check rebounds at its edges.
 */
namespace BattleCore.Tests;

public class FlyBulletTests
{
    /// <summary>
    /// The damages are in the order of the targets: three in the line of fire at 2, 4 and 6, and
    /// one aside at (2, 5). A full hit does 40.
    /// </summary>
    public static TheoryData<string, Action<SkillBulletData>, int[]> Hits => new()
    {
        { "ends with its first hit", _ => { }, [40, 0, 0, 0] },
        {
            "pierces and weakens",
            data =>
            {
                data.m_hitActorType = SkillBulletHitActorType.HitThrough;
                // The bullet passes two targets and ends in the third. Each hit halves the damage:
                // 40, 20, 10.
                data.m_hitThroughCount = 2;
                data.m_hitActorDamageRatio = FP.Half;
            },
            [40, 20, 10, 0]
        },
        { "jumps to the nearest", data => (data.m_hitActorType, data.m_reflectEnemyCount) = (SkillBulletHitActorType.HitReflect, 2), [40, 40, 40, 0] },
        {
            "bounces off a wall",
            data =>
            {
                data.m_hitActorType = SkillBulletHitActorType.HitThrough;
                // With -1 the bullet pierces without limit, so it can meet all three again after
                // the wall.
                data.m_hitThroughCount = -1;
                data.m_sceneReflectCount = 1;
                // Each target takes 40 on the way out and 40 / 2 = 20 after the bounce, 60 in all.
                data.m_hitSceneDamageRatio = FP.Half;
            },
            [60, 60, 60, 0]
        },
        {
            "comes back to its caster",
            data =>
            {
                data.m_hitActorType = SkillBulletHitActorType.HitThrough;
                data.m_hitThroughCount = -1;
                // The range ends between the targets at 4 and 6. The first two are hit on the way
                // out and again on the way back, 2 * 40 = 80.
                data.m_shootRange = 5;
                data.m_flyBack = true;
            },
            [80, 80, 0, 0]
        },
        {
            "follows its target",
            data =>
            {
                data.m_lockTarget = true;
                // The bullet starts straight ahead but turns fast enough at this speed to miss the
                // target at 2 and hit the one aside.
                data.m_lockTargetDegreeSpeed = 720;
                data.m_initMoveSpeed = 5;
            },
            [0, 0, 0, 40]
        },
        {
            "flies over some and comes down",
            data =>
            {
                data.m_hasGravity = true;
                data.m_gravity = 10;
                // This distance is beyond the last target in line, at 6, and no target is expected
                // to take damage.
                data.m_gravityHitDistance = 7;
                data.m_shootFlyTime = FP.EN1;
            },
            [0, 0, 0, 0]
        },
    };

    [Theory]
    [MemberData(nameof(Hits))]
    public void Each_kind_of_bullet_damages_the_expected_targets(string what, Action<SkillBulletData> setUp, int[] damages)
    {
        using var shots = new BulletBattle();
        MonsterEntity[] targets = [shots.AddTarget(0, 2), shots.AddTarget(0, 4), shots.AddTarget(0, 6), shots.AddTarget(2, 5)];
        shots.AddWall(8);
        var elem = new SkillElemBullet();
        setUp(elem.m_bulletData);
        // The fourth monster is the target in every case, but only the bullet that locks on is
        // expected to hit it.
        shots.Fire(elem, fly => fly with { target = targets[3] });
        shots.RunUntilBulletsEnd();
        int[] found = [.. targets.Select(target => 100 - target.ActorData.HP)];
        // The message names the case and the damages found, as a bare comparison would not.
        Assert.True(damages.SequenceEqual(found), $"{what}: {string.Join(' ', found)}");
    }

    [Fact]
    public void A_bullet_rebounds_at_the_edge_of_the_screen()
    {
        using var shots = new BulletBattle(context => new NarrowLevel(context));
        var target = shots.AddTarget(0, -3);
        var elem = new SkillElemBullet();
        elem.m_bulletData.m_bulletScopeType = BulletScopeType.TouchReflect;
        elem.m_bulletData.m_reboundCount = 2;
        elem.m_bulletData.m_hitActorType = SkillBulletHitActorType.HitThrough;
        // Without unlimited piercing the first hit would end the bullet before its second rebound.
        elem.m_bulletData.m_hitThroughCount = -1;
        shots.Fire(elem);
        shots.RunUntilBulletsEnd();
        Assert.Equal(20, target.ActorData.HP); // Hit on the way to the lower edge and back. Then the bullet leaves at the upper one.
    }

    /// <summary>A level whose visible area ends five units above and below the centre.</summary>
    private sealed class NarrowLevel(BattleContext context) : BattleLevelLogic(context)
    {
        /// <summary>
        /// Only the height counts, so the area stays fixed around the origin wherever the caster
        /// is.
        /// </summary>
        public override bool IsBulletInView(in TSVector2 bulletPos, in TSVector2 casterPos, uint castActorId) => FP.Abs(bulletPos.y) <= 5;

        public override bool GetIntersectionPoint(
            in TSVector2 pointOne, in TSVector2 pointTwo, in TSVector2 castPos, uint castActorId, out TSVector reflectNormal)
        {
            // The normal points back into the area: down at the upper edge, up at the lower one.
            reflectNormal = pointTwo.y > FP.Zero ? TSVector.back : TSVector.forward;
            return true;
        }
    }
}
