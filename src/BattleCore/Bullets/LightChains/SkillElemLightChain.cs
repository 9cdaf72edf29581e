using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that fires lightning chains.</summary>
public sealed class SkillElemLightChain : SkillElemData
{
    public SkillLightChainData m_chainData = new();
    public SkillImpactData m_impactData = new();
}

/// <summary>Timing and size of a chain. Times are in seconds.</summary>
public sealed class SkillLightChainData : DDataPropertyBase
{
    public SkillBulletEffect m_lightingEffect = new(); // the lightning
    public SkillBulletEffect m_startEffect = new();
    public SkillLightChainPosition m_position = new();

    /// <summary>Number of chains after the first one.</summary>
    public int m_seqTimeBulletNum;
    public FP m_seqTimeBulletInterval = FP.EN1;
    public FP m_delayMove;

    /// <summary>Number of links.</summary>
    public FP m_reflectCount = 1;

    /// <summary>Time until a link reaches its target.</summary>
    public FP m_moveNodeTime = 2 * FP.EN1;

    /// <summary>Time that the complete chain remains.</summary>
    public FP m_lifeTime = 1;
    public FP m_hitActorDamageRatio = 1; // nothing reads it: all links cause the same damage
}

/// <summary>Start and targets of a chain. Distances of 0 or less are unlimited.</summary>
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

    /// <summary>Targets nearer than this are chosen only if there is no other.</summary>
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
    SkillLockTarget, // the target of the cast
    RandomTarget, // the nearest enemy; with Parallel, one chain to each enemy nearby
    TriggerTarget, // the actor whose hit triggered the element
    NearestTarget, // the nearest enemy; with Parallel, one chain to each of the nearest
}

public enum SkillLightChainSelectTargetMode
{
    SelectOne,

    /// <summary>One chain for each target.</summary>
    Parallel,
}
