using DEditorUIRuntime;

namespace BattleCore;

/// <summary>How a bullet looks, starts, flies and ends. Times are seconds, speeds units a second.</summary>
public sealed class SkillBulletData : DDataPropertyBase
{
    public SkillBulletType m_bulletType;
    public RayBulletSourcePosMoveType m_rayBulletSourcePosMoveType;
    public SkillFlyBulletMoveMode m_flyBulletMoveMode = new();

    /// <summary>The view keeps its own rotation.</summary>
    public bool m_keepSelfRot;

    /// <summary>The view faces as the caster does.</summary>
    public bool m_isSameCasterForward;

    /// <summary>The scale of the first effect is the bullet's.</summary>
    public SkillBulletEffect m_bulletEffect = new();
    public SkillBulletEffect m_bulletEffect2 = new();
    public SkillBulletEffect m_bulletEffect3 = new();
    public SkillBulletEffect m_bulletEffect4 = new();
    public SkillBulletPosition m_position = new();

    /// <summary>The bullet returns to its caster at the end of its flight.</summary>
    public bool m_flyBack;

    /// <summary>Distance between bullets that fly side by side.</summary>
    public FP m_parallelBulletDist = 2 * FP.EN1;

    /// <summary>Volleys after the first.</summary>
    public int m_seqTimeBulletNum;
    public FP m_seqTimeBulletInterval = FP.EN1;

    /// <summary>By which each volley's range is multiplied for the next.</summary>
    public FP m_seqDistanceRatio = 1;
    public SkillBulletGroup m_fireGroup = new();

    /// <summary>The bullet looks where it flies.</summary>
    public bool m_syncRotForward;

    /// <summary>0: no limit.</summary>
    public FP m_shootRange;

    /// <inheritdoc cref="m_shootRange"/>
    public FP m_shootFlyTime;
    public FP m_delayMove;
    public FP m_delayShowBullet;

    /// <summary>How long the bullet stays at the end of its flight.</summary>
    public FP m_stopDurTime;
    public FP m_initMoveSpeed = 10;
    public FP m_acceSpeed;

    public bool m_hasGravity;
    public FP m_gravity;

    /// <summary>Vertical speed that a bounce takes.</summary>
    public FP m_gravityHitFriction;

    /// <summary>Where the arc comes down; 0: at the cast's destination.</summary>
    public FP m_gravityHitDistance;

    /// <summary>The bullet follows the skill's target.</summary>
    public bool m_lockTarget;

    /// <summary>Degrees a second.</summary>
    public FP m_lockTargetDegreeSpeed;

    /// <summary>0: for the whole flight.</summary>
    public FP m_lockTargetDuringTime;

    /// <summary>Bounces off the scenery.</summary>
    public int m_sceneReflectCount;
    public SkillBulletHitActorType m_hitActorType;
    public SkillBulletOutRangeAction m_outRangeAction;

    /// <summary>Bounces off actors, for <see cref="SkillBulletHitActorType.HitRebound"/>.</summary>
    public int m_randomReboundCount;

    /// <summary>Jumps to further enemies, for <see cref="SkillBulletHitActorType.HitReflect"/>.</summary>
    public int m_reflectEnemyCount;

    /// <summary>Actors to fly through, for <see cref="SkillBulletHitActorType.HitThrough"/>; -1: all.</summary>
    public int m_hitThroughCount;

    /// <summary>How far a jump reaches; 0 or less: anywhere.</summary>
    public FP m_reflectEnemyDistance = -1;
    public FP m_hitScenedelayDestroy;

    /// <summary>By which a bounce off the scenery multiplies the damage.</summary>
    public FP m_hitSceneDamageRatio = 1;

    /// <summary>By which every hit that the bullet survives multiplies the damage.</summary>
    public FP m_hitActorDamageRatio = 1;
    public BulletScopeType m_bulletScopeType;

    /// <summary>Bounces off the edge of the screen, for <see cref="BulletScopeType.TouchReflect"/>.</summary>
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

/// <summary>What a beam's start follows.</summary>
public enum RayBulletSourcePosMoveType
{
    MoveTypeNone,
    MoveTypeFollowActor,

    /// <summary>The beam swings with its caster once it has met a wall.</summary>
    MoveTypeFollowActorRotate,
}

/// <summary>What becomes of a bullet that hits an actor.</summary>
public enum SkillBulletHitActorType
{
    /// <summary>It ends.</summary>
    HitNormal,

    /// <summary>It flies on.</summary>
    HitThrough,

    /// <summary>It jumps to another enemy.</summary>
    HitReflect,

    /// <summary>It bounces off.</summary>
    HitRebound,
}

public enum SkillBulletOutRangeAction
{
    ActionNone,

    /// <summary>Counts as a hit on the ground.</summary>
    ActionHitScene,
}

/// <summary>What becomes of a bullet that leaves the screen.</summary>
public enum BulletScopeType
{
    TouchNone,
    TouchDestroy,
    TouchReflect,
}
