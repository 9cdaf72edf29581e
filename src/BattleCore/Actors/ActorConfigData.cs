namespace BattleCore;

/// <summary>An actor's sizes, speeds and other settings, from its model and its table row.</summary>
public sealed class ActorConfigData
{
    // The actor is a circle of the walk radius for walking, and a box of twice the capsule radius and the height for hits.
    private FP m_walkRadius = FP.EN1 * 3;
    private FP m_capusRadius;
    private FP m_capusHeight;
    private FP m_actorScale = FP.One;

    /// <summary>The speed that matches the model's walk animation.</summary>
    public FP m_baseMoveSpeed = 1;

    /// <summary>Degrees per second.</summary>
    public FP m_moveRotSpeed = 360;
    public FP m_aimRotSpeed = 360;

    /// <summary>Seconds until the dead actor is destroyed; 0: immediately.</summary>
    public FP m_diedDestroyTime;
    public bool m_noMove;
    public bool m_noPushMoved;

    /// <summary>The actor has no collider unless a buff enables it. Nothing sets it so far.</summary>
    public bool m_defaultNoCollider;

    /// <summary>Touching the actor causes damage.</summary>
    public bool m_hasColliderDamage;
    public SkillAttrDamageData? m_colliderDamageAttr;
    public bool m_isFly;
    public FP m_appearAnimaTime; // seconds of a world boss's appear state

    /// <summary>For collision damage the actor's body is a box instead of a circle.</summary>
    public bool m_isOverlapByAABB;

    /// <summary>Sizes in effect: the configured ones times the scale.</summary>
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

    /// <summary>Distance along the z axis from the actor's position to the centre of its box.</summary>
    public FP CollideOffset => RuntimeCapusHeight * FP.Half - RuntimeWalkRadius;
}
