using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Lightning that jumps from enemy to enemy.</summary>
public sealed class SkillElemLightChain : SkillElemData
{
    public SkillLightChainData m_chainData = new();
    public SkillImpactData m_impactData = new();
}

/// <summary>Times are seconds.</summary>
public sealed class SkillLightChainData : DDataPropertyBase
{
    public SkillBulletEffect m_lightingEffect = new();
    public SkillBulletEffect m_startEffect = new();
    public SkillLightChainPosition m_position = new();

    /// <summary>Chains after the first.</summary>
    public int m_seqTimeBulletNum;
    public FP m_seqTimeBulletInterval = FP.EN1;
    public FP m_delayMove;

    /// <summary>The links of a chain.</summary>
    public FP m_reflectCount = 1;

    /// <summary>How long a link takes to reach its target.</summary>
    public FP m_moveNodeTime = 2 * FP.EN1;

    /// <summary>How long the finished chain stays.</summary>
    public FP m_lifeTime = 1;
    public FP m_hitActorDamageRatio = 1;
}

/// <summary>Where a chain starts and whom it finds. Distances of 0 or less mean anywhere.</summary>
public sealed class SkillLightChainPosition : DDataPropertyBase
{
    public SkillElemPositionType m_type;
    public SkillLightChainPosMoveType m_moveType;
    public DummyPoint m_shootPoint = DummyPoint.DM_ACTOR_S_ROOT;
    public TSVector m_posOffset;

    /// <summary>The offset is in world axes.</summary>
    public bool m_isWorldAxis;
    public SkillLightChainFireTarget m_targetType;
    public SkillLightChainSelectTargetMode m_selectTargetMode;
    public int m_maxSelectTargetCount = -1;
    public FP m_chainFirstSelectDist = -1;

    /// <summary>Farther targets are preferred to nearer ones than this.</summary>
    public FP m_chainReflectMinDistance = -1;
    public FP m_chainReflectDistance = -1;
}

public enum SkillLightChainPosMoveType
{
    WorldStatic,
    FollowActor,
}

public enum SkillLightChainFireTarget
{
    SkillLockTarget,
    RandomTarget,
    TriggerTarget,
    NearestTarget,
}

public enum SkillLightChainSelectTargetMode
{
    SelectOne,

    /// <summary>A chain for every target.</summary>
    Parallel,
}
