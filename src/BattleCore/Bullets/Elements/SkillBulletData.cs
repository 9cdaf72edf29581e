using DEditorUIRuntime;

namespace BattleCore;

/// <summary>A bullet's appearance, start, movement and end. Times are in seconds, speeds in units per second.</summary>
public sealed class SkillBulletData : DDataPropertyBase
{
    public SkillBulletType m_bulletType;
    public RayBulletSourcePosMoveType m_rayBulletSourcePosMoveType;
    public SkillFlyBulletMoveMode m_flyBulletMoveMode = new();

    /// <summary>The view keeps its own rotation.</summary>
    public bool m_keepSelfRot;

    /// <summary>The view has the caster's rotation.</summary>
    public bool m_isSameCasterForward;

    /// <summary>The scale of the first effect is also the bullet's scale.</summary>
    public SkillBulletEffect m_bulletEffect = new();
    public SkillBulletEffect m_bulletEffect2 = new();
    public SkillBulletEffect m_bulletEffect3 = new();
    public SkillBulletEffect m_bulletEffect4 = new();
    public SkillBulletPosition m_position = new();

    /// <summary>The bullet returns to its caster at the end of its flight.</summary>
    public bool m_flyBack;

    /// <summary>Distance between bullets that fly side by side.</summary>
    public FP m_parallelBulletDist = 2 * FP.EN1;

    /// <summary>Number of volleys after the first one.</summary>
    public int m_seqTimeBulletNum;
    public FP m_seqTimeBulletInterval = FP.EN1;

    /// <summary>Factor on the range from one volley to the next.</summary>
    public FP m_seqDistanceRatio = 1;
    public SkillBulletGroup m_fireGroup = new();

    /// <summary>The view is rotated to the flight direction.</summary>
    public bool m_syncRotForward;

    /// <summary>Maximum distance; 0: unlimited.</summary>
    public FP m_shootRange;

    /// <summary>Maximum flight time; 0: unlimited.</summary>
    public FP m_shootFlyTime;
    public FP m_delayMove;
    public FP m_delayShowBullet;

    /// <summary>Time that the bullet stays at the end of its flight.</summary>
    public FP m_stopDurTime;
    public FP m_initMoveSpeed = 10;
    public FP m_acceSpeed;

    /// <summary>The bullet flies in an arc.</summary>
    public bool m_hasGravity;
    public FP m_gravity;

    /// <summary>Vertical speed lost with each reflection.</summary>
    public FP m_gravityHitFriction;

    /// <summary>Distance at which the arc lands; 0: at the destination of the cast.</summary>
    public FP m_gravityHitDistance;

    /// <summary>The bullet flies towards the skill's target.</summary>
    public bool m_lockTarget;

    /// <summary>Degrees per second.</summary>
    public FP m_lockTargetDegreeSpeed;

    /// <summary>0: for the whole flight.</summary>
    public FP m_lockTargetDuringTime;

    /// <summary>Number of reflections off the scenery.</summary>
    public int m_sceneReflectCount;
    public SkillBulletHitActorType m_hitActorType;
    public SkillBulletOutRangeAction m_outRangeAction;

    /// <summary>Number of reflections off actors, for <see cref="SkillBulletHitActorType.HitRebound"/>.</summary>
    public int m_randomReboundCount;

    /// <summary>Number of jumps to other enemies, for <see cref="SkillBulletHitActorType.HitReflect"/>.</summary>
    public int m_reflectEnemyCount;

    /// <summary>Number of actors to pass through, for <see cref="SkillBulletHitActorType.HitThrough"/>; -1: unlimited.</summary>
    public int m_hitThroughCount;

    /// <summary>Maximum distance of a jump; 0 or less: unlimited.</summary>
    public FP m_reflectEnemyDistance = -1;
    public FP m_hitScenedelayDestroy; // nothing reads it: m_stopDurTime applies to hits on the scenery, too

    /// <summary>Factor on the damage with each reflection off the scenery.</summary>
    public FP m_hitSceneDamageRatio = 1;

    /// <summary>Factor on the damage with each hit that doesn't end the bullet.</summary>
    public FP m_hitActorDamageRatio = 1;
    public BulletScopeType m_bulletScopeType;

    /// <summary>Number of reflections at the edge of the screen, for <see cref="BulletScopeType.TouchReflect"/>.</summary>
    public int m_reboundCount;
}

public sealed class SkillBulletEffect : DDataPropertyBase
{
    /// <summary>Empty for none.</summary>
    public string m_prefabPath = "";
    public FP m_scale = 1;
}

public enum SkillBulletType
{
    FlyBullet,
    RayBullet,
}

/// <summary>What the start of a beam follows.</summary>
public enum RayBulletSourcePosMoveType
{
    MoveTypeNone,
    MoveTypeFollowActor,

    /// <summary>The beam rotates with its caster once it has reached a wall.</summary>
    MoveTypeFollowActorRotate,
}

/// <summary>What happens to a bullet that hits an actor.</summary>
public enum SkillBulletHitActorType
{
    /// <summary>The bullet ends.</summary>
    HitNormal,

    /// <summary>The bullet passes through.</summary>
    HitThrough,

    /// <summary>The bullet jumps to another enemy.</summary>
    HitReflect,

    /// <summary>The bullet is reflected.</summary>
    HitRebound,
}

public enum SkillBulletOutRangeAction
{
    ActionNone,

    /// <summary>The bullet ends as if it had hit the ground.</summary>
    ActionHitScene,
}

/// <summary>What happens to a bullet at the edge of the screen.</summary>
public enum BulletScopeType
{
    TouchNone,
    TouchDestroy,
    TouchReflect,
}
