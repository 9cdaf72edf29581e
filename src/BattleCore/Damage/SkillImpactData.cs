using DEditorUIRuntime;

namespace BattleCore;

/// <summary>What a hit does besides its damage, and how often it may happen.</summary>
public sealed class SkillImpactData : DDataPropertyBase
{
    public SkillHitDamageType m_damageType;
    public SkillImpactType m_ImpactType = SkillImpactType.HIT_RECOVERY;
    public HitType m_hitType;

    /// <summary>The hits after which an area ends, for <see cref="HitType.HIT_NUM_KILL"/>.</summary>
    public uint m_HitNum;

    /// <summary>Seconds between two hits of one bullet on one actor.</summary>
    public FP m_impcatMinInteravl = FP.EN1;

    /// <summary>The number under which triggered skills hear of the hit.</summary>
    public int m_shootId;
    public HitBackDir m_backDir = HitBackDir.HIT_BACK_IMPACT_POINT;

    public FP m_backOffDist;

    /// <summary>Seconds between two knock-backs.</summary>
    public FP m_backInternalTime = 1 * FP.EN1;

    /// <summary>Seconds that a knock-back takes.</summary>
    public FP m_backOffTime = 2 * FP.EN1;

    /// <summary>Seconds of it in which the actor gets faster; 0 for an even speed.</summary>
    public FP m_backAccTime;

    /// <summary>Seconds since the last time the actor was moved by anything.</summary>
    public FP m_backOffInterval = 2 * FP.EN1;
    public SkillImpactMoveData m_moveData = new();

    /// <summary>Which of the skill's damage rows holds.</summary>
    public int m_damageIndex;
    public FP m_damageRatio = 1;
    public FP m_fiveEleDamageRatio = 1;
    public SkillImpactAudioData m_impactAudio = new();

    /// <summary>An area goes on hurting after its caster's death.</summary>
    public bool m_damageWhenCasterDeath;

    /// <summary>Seconds between two hits on one actor by everything that the skill triggers.</summary>
    public FP m_shareFireInterval;

    /// <summary>The time between two hits stays as it is.</summary>
    public override void Clone(DDataPropertyBase src)
    {
        FP minInterval = m_impcatMinInteravl;
        base.Clone(src);
        m_impcatMinInteravl = minInterval;
    }
}

/// <summary>A pull towards the middle of an area, or a push away from it.</summary>
public sealed class SkillImpactMoveData : DDataPropertyBase
{
    public SkillImpactMoveType m_moveType;
    public FP m_moveDist = 1;
    public FP m_moveTime = 2 * FP.EN1;
    public FP m_moveAccTime = 1;
}

/// <summary>What the hit sounds like.</summary>
public sealed class SkillImpactAudioData : DDataPropertyBase
{
    public SkillImpactAudioMatType m_audioMatType;
    public int m_customAudioMatId = 10;
}

public enum SkillImpactType
{
    NORMAL_HIT,
    HIT_RECOVERY,

    /// <summary>Knocks back when it hurts.</summary>
    HIT_BACKOFF,

    /// <summary>Is told to triggered skills, but doesn't hurt.</summary>
    IMPACT_NONE,
    ADD_HP,
    ADD_MP,
    HIT_NO_IMPACT,

    /// <summary>Moves when it hurts.</summary>
    HIT_MOVE,

    /// <summary>Moves when it doesn't hurt.</summary>
    HIT_MOVE_NO_IMPACT,
}

public enum HitType
{
    NOT_HIT_EFF,
    HIT_NUM_KILL,
}

public enum HitBackDir
{
    /// <summary>Away from the caster.</summary>
    HIT_BACK_CASTER,

    /// <summary>Along the bullet's flight, or away from the area's middle.</summary>
    HIT_BACK_IMPACT_POINT,
}

public enum SkillImpactMoveType
{
    MOVE_TO_CENTER,
    MOVE_BACK_TO_CENTER,
}

public enum SkillImpactAudioMatType
{
    AudioMatNone,
    AudioMatNormal,
    AudioMatJian,
    AudioMatNu,
    AudioMatShan,
    AudioMatFeiDao,
    AudioCustomId,
}
