namespace BattleCore;

/// <summary>An actor's sizes, speeds and habits, from its model and its table row.</summary>
public sealed class ActorConfigData
{
    private FP m_walkRadius = FP.EN1 * 3;
    private FP m_capusRadius;
    private FP m_capusHeight;
    private FP m_actorScale = FP.One;

    /// <summary>The speed at which the model's walk animation looks right.</summary>
    public FP m_baseMoveSpeed = 1;

    /// <summary>In degrees a second.</summary>
    public FP m_moveRotSpeed = 360;
    public FP m_aimRotSpeed = 360;

    /// <summary>Seconds that the dead actor stays; 0 for not at all.</summary>
    public FP m_diedDestroyTime;
    public bool m_noMove;
    public bool m_noPushMoved;

    /// <summary>No collider until buffs have their say.</summary>
    public bool m_defaultNoCollider;

    /// <summary>Touching the actor hurts.</summary>
    public bool m_hasColliderDamage;
    public SkillAttrDamageData? m_colliderDamageAttr;
    public bool m_isFly;
    public FP m_appearAnimaTime;

    /// <summary>Hits test the actor's box instead of its capsule.</summary>
    public bool m_isOverlapByAABB;

    /// <summary>The sizes that count: as configured, times the scale.</summary>
    public FP RuntimeWalkRadius { get; set; }

    public FP RuntimeCapusRadius { get; set; }

    public FP RuntimeCapusHeight { get; set; }

    public FP WalkRadius
    {
        get => m_walkRadius;
        set
        {
            m_walkRadius = value;
            RuntimeWalkRadius = value * m_actorScale;
        }
    }

    public FP CapusRadius
    {
        get => m_capusRadius;
        set
        {
            m_capusRadius = value;
            RuntimeCapusRadius = value * m_actorScale;
        }
    }

    public FP CapusHeight
    {
        get => m_capusHeight;
        set
        {
            m_capusHeight = value;
            RuntimeCapusHeight = value * m_actorScale;
        }
    }

    public FP ActorScale
    {
        get => m_actorScale;
        set
        {
            if (m_actorScale == value)
                return;
            m_actorScale = value;
            RuntimeCapusRadius = m_capusRadius * value;
            RuntimeWalkRadius = m_walkRadius * value;
            RuntimeCapusHeight = m_capusHeight * value;
        }
    }

    public FP CollideOffset => RuntimeCapusHeight * FP.Half - RuntimeWalkRadius;
}
