using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Start position and direction of bullets.</summary>
public sealed class SkillBulletPosition : DDataPropertyBase
{
    public SkillElemPositionType m_type;
    public DummyPoint m_shootPoint = DummyPoint.DM_ACTOR_S_ROOT;
    public TSVector m_posOffset;

    /// <summary>Distance from a wall that was hit; for triggered skills.</summary>
    public FP m_posOffsetNormal;
    public SkillBulletFireDir m_fireDir;

    /// <summary>The offset is in world axes.</summary>
    public bool m_isGlobalPos;

    /// <summary>Maximum distance at which triggered skills search for the nearest enemy; -1: unlimited.</summary>
    public FP m_distanceEnemy = -1;
}

public enum SkillElemPositionType
{
    FromCaster,
    FromTarget,
    FromHitPoint,
}

/// <summary>Direction of a triggered skill's bullets. The wall and the first bullet are those of the hit that triggered it.</summary>
public enum SkillBulletFireDir
{
    FireAsCasterForward,
    FireAsNormal, // away from the wall
    FireAsReflect, // as the first bullet bounces off the wall
    FireAsInDir, // on in the first bullet's direction
    FireFromCasterToPoint, // from the start position to the point that was hit
    FireAsNearEnemy, // to the nearest enemy; without one nothing is fired
    FireToTarget,
}
