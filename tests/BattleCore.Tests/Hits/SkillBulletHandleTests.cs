/*
 * Checks where the bullets of a volley start and fly, and how sub-skill changes are merged into a
 * skill's data. The volley test lets SkillBulletHandle create the bullets in a battle and turns
 * their transforms into one text, so direction, position and order are compared together. The
 * merge test needs no battle: it fills the data by hand, and the merge changes that same object.
 */
namespace BattleCore.Tests;

public class SkillBulletHandleTests
{
    /// <summary>Bullets are written as direction in degrees and start position. A single bullet starts where the previous row ended.</summary>
    [Theory]
    [InlineData(SkillBulletFireGroupType.DirAuto, 0, "-15@0,0 0@0,0 15@0,0")]
    [InlineData(SkillBulletFireGroupType.DirAuto, 90, "75@0,0 90@0,0 105@0,0")]
    [InlineData(SkillBulletFireGroupType.DirFixed, 90, "0@-0.2,0 0@0,0 0@0.2,0 180@0.2,0 180@0,0 180@-0.2,0 90@-0.2,0")]
    [InlineData(SkillBulletFireGroupType.DirNone, 0, "0@-0.5,1 0@0.5,1")]
    [InlineData(SkillBulletFireGroupType.DirNone, 90, "90@1,0.5 90@1,-0.5")]
    public void Volleys_spread_by_their_group_settings(SkillBulletFireGroupType type, int facing, string expected)
    {
        using var shots = new BulletBattle();
        shots.Player.Forward = TSQuaternionUtil.RotateYAxis(TSVector.forward, facing);
        var elem = new SkillElemBullet();
        var group = elem.m_bulletData.m_fireGroup;
        // For DirFixed the list of counts is shorter than the list of directions: three bullets go
        // left, three go right, and the forward direction, which has no count, gets one.
        group.m_groupType = type;
        // The fan is centred on the facing: three bullets 15 degrees apart around 90 fly at 75, 90
        // and 105.
        group.m_autoDegreeCount = 3;
        group.m_autoDegreeDelta = 15;
        (group.m_fixedDir, group.m_fixDirParallelBulletNum) = ([SkillFixedBulletDir.DirLeftRight, SkillFixedBulletDir.DirForward], [3]);
        group.m_NoneNum = 2;
        group.m_internalDis = 1;
        // The offset moves the row ahead of the shooter. At a facing of 90 ahead is +x, so both
        // bullets have x = 1 and lie at z = 0.5 and -0.5, one m_internalDis apart.
        group.m_fireOffset = type == SkillBulletFireGroupType.DirNone ? 1 : 0;
        var fly = CreatFlyBulletParam.CreateParam(elem, null);
        (fly.initPos, fly.initForward) = (TSVector.zero, shots.Player.Forward);
        // The battle isn't stepped before the transforms are read, so they still hold the launch
        // positions.
        Assert.Equal(0, SkillBulletHandle.CreateBullet(shots.Base, fly, null, 0));
        Assert.Equal(expected, string.Join(' ', shots.Bullets.m_listBullet.Select(bullet => Describe(bullet.transform))));
    }

    [Fact]
    public void Sub_skills_add_bullet_directions_counts_and_reflections()
    {
        var dest = new SkillDispData { m_allElemBullet = [new() { m_isMasterElement = true }], m_allElemEffect = [new() { m_isMasterElement = true }] };
        dest.m_allElemBullet[0].m_impactData.m_shootId = 7;
        dest.m_allElemEffect[0].m_triggerType = SkillElemTriggerType.TriggerTypeRepeat;
        dest.m_allElemEffect[0].m_triggleRepeat.m_eventType = SkillRepeatTriggleEvent.ShootEvent;
        dest.m_allElemEffect[0].m_triggleRepeat.m_shootId = 7;
        var subSkill = new SubSkillAttrConfig { AddCount = 2, DamageRatio = FP.Half, FiveEleDamageRatio = 1 };
        SkillSubElemBullet[] changes =
        [
            new() { m_changeType = SkillBulletModifyType.AddBulletDir, m_addBulletDir = { m_bulletDir = SkillFixedBulletDir.DirLeftRight } },
            new() { m_changeType = SkillBulletModifyType.AddSeqBulletCount },
            new() { m_changeType = SkillBulletModifyType.AddReflectTargetCount },
        ];
        SkillBulletMerge.Merge(dest, subSkill, changes);

        SkillElemBullet own = dest.m_allElemBullet[0], added = dest.m_allElemBullet[1];
        Assert.Equal([SkillFixedBulletDir.DirForward, SkillFixedBulletDir.DirLeftRight], own.m_bulletData.m_fireGroup.m_fixedDir!);
        // AddCount gives the added direction its two bullets, while the forward one keeps its
        // single bullet.
        Assert.Equal([1, 2], own.m_bulletData.m_fireGroup.m_fixDirParallelBulletNum!);
        Assert.Equal((0.25f, FP.Half), (MathF.Round(own.m_triggleStop.m_eventTime.AsFloat(), 3), own.m_impactData.m_damageRatio));
        Assert.Equal((7, 101, 2), (added.m_triggleRepeat.m_shootId, added.m_impactData.m_shootId, added.m_bulletData.m_reflectEnemyCount));
        // The effect that listened to shoot id 7 gets a copy for id 101, so the added bullet
        // triggers it, too.
        Assert.Equal([7, 101], dest.m_allElemEffect.Select(effect => effect.m_triggleRepeat.m_shootId));
    }

    private static string Describe(EntityTransform transform)
    {
        // With x as the first argument, 0 degrees is +z and 90 is +x. The range ends at ±180, so a
        // bullet flying slightly to the left of straight back would be written as -180.
        var degree = MathF.Atan2(transform.forward.x.AsFloat(), transform.forward.z.AsFloat()) * 180 / MathF.PI;
        return $"{Round(degree, 0)}@{Round(transform.position.x.AsFloat(), 1)},{Round(transform.position.z.AsFloat(), 1)}";
    }

    /// <summary>Rounds the value and turns -0 into 0.</summary>
    private static float Round(float value, int digits) => MathF.Round(value, digits) + 0f;
}
