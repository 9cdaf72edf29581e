using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The effects of a hit besides its damage, and its minimum intervals.</summary>
public sealed class SkillImpactData : DDataPropertyBase
{
    public SkillHitDamageType m_damageType;
    public SkillImpactType m_ImpactType = SkillImpactType.HIT_RECOVERY;
    public HitType m_hitType;

    /// <summary>Number of hits after which an area ends, for <see cref="HitType.HIT_NUM_KILL"/>.</summary>
    public uint m_HitNum;

    /// <summary>Minimum seconds between two hits of one bullet on one actor.</summary>
    public FP m_impcatMinInteravl = FP.EN1;

    /// <summary>Shot id with which triggered skills receive the hit.</summary>
    public int m_shootId;
    public HitBackDir m_backDir = HitBackDir.HIT_BACK_IMPACT_POINT;

    public FP m_backOffDist;

    /// <summary>Minimum seconds between two knock-backs.</summary>
    public FP m_backInternalTime = FP.EN1;

    /// <summary>Duration of a knock-back in seconds.</summary>
    public FP m_backOffTime = 2 * FP.EN1;

    /// <summary>Seconds of the knock-back during which the actor accelerates; 0 for a constant speed.</summary>
    public FP m_backAccTime;

    /// <summary>Seconds that must have passed since the actor was last pushed or pulled.</summary>
    public FP m_backOffInterval = 2 * FP.EN1;
    public SkillImpactMoveData m_moveData = new();

    /// <summary>Index of the skill's damage row to use.</summary>
    public int m_damageIndex;
    public FP m_damageRatio = 1;
    public FP m_fiveEleDamageRatio = 1;
    public SkillImpactAudioData m_impactAudio = new();

    /// <summary>The area continues to cause damage after its caster's death.</summary>
    public bool m_damageWhenCasterDeath;

    /// <summary>Minimum seconds between two hits on one actor by all triggered elements of the skill together.</summary>
    public FP m_shareFireInterval;

    /// <summary>Copies everything except <see cref="m_impcatMinInteravl"/>: skills put together from parts keep the default.</summary>
    public override void Clone(DDataPropertyBase src)
    {
        var minInterval = m_impcatMinInteravl;
        base.Clone(src);
        m_impcatMinInteravl = minInterval;
    }
}

/// <summary>Pulls actors to the centre of an area or pushes them away from it. Times are in seconds.</summary>
public sealed class SkillImpactMoveData : DDataPropertyBase
{
    public SkillImpactMoveType m_moveType;
    public FP m_moveDist = 1;
    public FP m_moveTime = 2 * FP.EN1;
    public FP m_moveAccTime = 1; // during which they accelerate
}

/// <summary>The sounds of a hit.</summary>
public sealed class SkillImpactAudioData : DDataPropertyBase
{
    public SkillImpactAudioMatType m_audioMatType;
    public int m_customAudioMatId = 10;
}

public enum SkillImpactType
{
    /// <summary>Damages, without recoil.</summary>
    NORMAL_HIT,

    /// <summary>Damages, and the model recoils.</summary>
    HIT_RECOVERY,

    /// <summary>Damages and knocks back.</summary>
    HIT_BACKOFF,

    /// <summary>Only notifies triggered skills, without damage.</summary>
    IMPACT_NONE,
    ADD_HP,
    ADD_MP,

    /// <summary>Damages; the model neither flashes nor recoils.</summary>
    HIT_NO_IMPACT,

    /// <summary>Damages and moves the actor.</summary>
    HIT_MOVE,

    /// <summary>Moves the actor without damage.</summary>
    HIT_MOVE_NO_IMPACT,
}

public enum HitType
{
    NOT_HIT_EFF, // the number of hits is unlimited
    HIT_NUM_KILL, // the area ends after m_HitNum hits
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

    /// <summary>Pushes away from the centre.</summary>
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
