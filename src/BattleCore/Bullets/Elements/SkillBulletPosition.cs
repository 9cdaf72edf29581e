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

public enum SkillBulletFireDir
{
    FireAsCasterForward,
    FireAsNormal,
    FireAsReflect,
    FireAsInDir,
    FireFromCasterToPoint,
    FireAsNearEnemy,
    FireToTarget,
}
