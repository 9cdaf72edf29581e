/*
 * Turns one volley of a bullet element into single bullets and hands each to the bullet manager.
 * Fire chooses by group type between a row, a list of fixed directions and a fan; the last two
 * pass each angle to FireParallel, and all paths end in Create. The methods share m_fly, which
 * they change from bullet to bullet, while the start position and direction stay unchanged in
 * fields of their own. For groups that fire one direction at a time, the caller makes a new volley
 * with the next index until Fire returns 0.
 */
namespace BattleCore;

/// <summary>Fires the bullets of one volley: its directions, and the bullets side by side in each direction.</summary>
internal ref struct SkillBulletVolley
{
    private readonly CreateBulletBaseParam m_base;
    private readonly List<BoundRay>? m_rays;
    private readonly TSVector m_firePos;
    private readonly TSVector m_fireForward;

    /// <summary>Angle between world forward and the fire direction.</summary>
    private readonly FP m_yaw;
    /// <summary>
    /// Template for the next bullet. It still holds the values of the bullet before, so offsets and
    /// angles start from m_firePos and m_fireForward; otherwise they would add up.
    /// </summary>
    private CreatFlyBulletParam m_fly;

    public SkillBulletVolley(in CreateBulletBaseParam baseParam, in CreatFlyBulletParam flyParam, List<BoundRay>? rays)
    {
        m_base = baseParam;
        m_fly = flyParam;
        m_rays = rays;
        m_firePos = flyParam.initPos;
        m_fireForward = flyParam.initForward;
        m_yaw = 90 - TSQuaternionUtil.DirToYAxisDegree(flyParam.initForward);
    }

    private readonly SkillBulletData Data => m_fly.elemData.m_bulletData;

    private readonly SkillBulletGroup Group => Data.m_fireGroup;

    /// <summary>Returns the number of directions left, for groups that fire one at a time.</summary>
    public int Fire(int index) => Group.m_groupType switch
    {
        SkillBulletFireGroupType.DirNone => FireRow(),
        SkillBulletFireGroupType.DirFixed => FireFixed(index),
        _ => FireAuto(index),
    };

    /// <summary>Fires a row of bullets at right angles to the caster's direction.</summary>
    private int FireRow()
    {
        var forward = m_base.caster!.Forward;
        // At right angles to forward in the ground plane: (0, 0, 1) gives (1, 0, 0).
        var right = new TSVector(forward.z, FP.Zero, -forward.x);
        var x = FirstOffset(Group.m_NoneNum, Group.m_internalDis);
        for (var i = 0; i < Group.m_NoneNum; i++, x += Group.m_internalDis)
        {
            m_fly.initForward = forward;
            m_fly.initPos = m_firePos + right * x + forward * Group.m_fireOffset;
            Create();
        }

        return 0;
    }

    private int FireFixed(int index)
    {
        var group = Group;
        // Without a list the count is 0, so the loop doesn't run and the result is 0, which ends a
        // sequence.
        var count = group.m_fixedDir?.Length ?? 0;
        var end = GetEndIndex(index, count);
        (var damageRatio, var fiveDamageRatio) = (m_fly.damageRatio, m_fly.fiveEleDamageRatio);
        for (var i = index; i < end; i++)
        {
            // Multiplies the ratios saved before the loop, not those in m_fly. With a base of 1
            // and entries of 0.5 and 0.5 both directions get 0.5; taking m_fly's own value would
            // give the second one 0.25.
            m_fly.damageRatio = SkillBulletGroup.Entry(group.m_fixDirDamageRatio, i, FP.One) * damageRatio;
            m_fly.fiveEleDamageRatio = SkillBulletGroup.Entry(group.m_fixDirFiveEleDamageRatio, i, FP.One) * fiveDamageRatio;
            foreach (var degree in group.m_fixedDir![i].GetFixedDirDegreeList())
                FireParallel(degree, SkillBulletGroup.Entry(group.m_fixDirParallelBulletNum, i, 1));
        }

        // With three directions fired one at a time, the indices 0, 1 and 2 return 2, 1 and 0.
        return count - end;
    }

    private int FireAuto(int index)
    {
        var group = Group;
        var count = group.m_autoDegreeCount;
        var end = GetEndIndex(index, count);
        // Centres the fan on the fire direction: 3 directions at 30 degrees begin at -30, 4 at 20
        // degrees also begin at -30 and end at 30.
        var first = -group.m_autoDegreeDelta * (count - 1) / 2;
        // Limits that are equal or nearly so mean no deviation, even if both are far from 0, and
        // then no number is drawn from the battle's random source.
        var isRandom = FP.Abs(group.m_degreeRandomDeltaMax - group.m_degreeRandomDeltaMin) > FP.EN1;
        for (var i = index; i < end; i++)
        {
            var deviation = isRandom ? m_base.caster!.Context.random.Next(group.m_degreeRandomDeltaMin, group.m_degreeRandomDeltaMax) : FP.Zero;
            // The angle depends on the index within the whole group, so directions fired by
            // separate calls still form one fan. The deviation is drawn once for each direction,
            // so its bullets stay parallel.
            FireParallel(first + group.m_autoDegreeDelta * i + deviation, group.m_autoParallelBulletCount);
        }

        return count - end;
    }

    /// <summary>Fires the bullets of one direction side by side. A single bullet keeps the start position of the direction before it.</summary>
    private void FireParallel(FP degree, int count)
    {
        m_fly.initForward = TSQuaternionUtil.RotateYAxis(m_fireForward, degree);
        if (count <= 1 && Group.m_fireOffset <= FP.EN2)
        {
            Create();
            return;
        }

        var x = FirstOffset(count, Data.m_parallelBulletDist);
        for (var i = 0; i < count; i++, x += Data.m_parallelBulletDist)
        {
            // The offset is given as sideways and forward in world axes, so it needs the full
            // turn, m_yaw included. The flight direction needs only the degree, because
            // m_fireForward already contains the yaw.
            m_fly.initPos = m_firePos + TSQuaternionUtil.RotateYAxis(new TSVector(x, FP.Zero, Group.m_fireOffset), degree + m_yaw);
            Create();
        }
    }

    /// <summary>
    /// Min also covers an index past the end: the loop then doesn't run and 0 directions are left.
    /// </summary>
    private readonly int GetEndIndex(int index, int count) => Group.m_needSeqFire ? Math.Min(count, index + 1) : count;

    /// <summary>
    /// Centres a row: 3 bullets at distance 2 begin at -2, 4 at distance 1 begin at -1.5. The cast
    /// has to come before the division, as whole numbers would lose the half.
    /// </summary>
    private static FP FirstOffset(int count, FP distance) => -(FP)(count - 1) / 2 * distance;

    private readonly void Create()
    {
        var bullets = m_base.caster!.Context.bulletMgr;
        // Other types create nothing. A beam is bound only if the manager returned one and the
        // caller gave a list. BoundRay notes the beam's session number when it is made, so this
        // has to happen while the beam is still the one just fired.
        if (Data.m_bulletType == SkillBulletType.FlyBullet)
            bullets.CreateFlyBullet(m_base, m_fly);
        else if (Data.m_bulletType == SkillBulletType.RayBullet && bullets.CreateRayBullet(m_base, m_fly) is { } ray)
            m_rays?.Add(new BoundRay(ray));
    }
}
