using DEditorUIRuntime;

namespace BattleCore;

/// <summary>A change that a sub-skill makes to the bullets of its main skill.</summary>
public sealed class SkillSubElemBullet : SkillSubElemData
{
    public SkillBulletModifyType m_changeType;
    public SkillModifyAddBulletDir m_addBulletDir = new();
    public SkillModifyAddBulletEffect m_addBulletEffect = new();
    public SkillModifyAddBulletReflectTarget m_addBulletReflectTarget = new();
}

public sealed class SkillModifyAddBulletDir : DSubDataPropertyBase
{
    public SkillFixedBulletDir m_bulletDir;
}

public sealed class SkillModifyAddBulletEffect : DSubDataPropertyBase
{
    public string m_prefabPath = "";
    public FP m_scale = 1;
}

public sealed class SkillModifyAddBulletReflectTarget : DSubDataPropertyBase
{
    public FP m_reflectDistance = -1;
}

/// <summary>What a sub-skill changes.</summary>
public enum SkillBulletModifyType
{
    AddBulletDir,

    /// <summary>More reflections off the scenery.</summary>
    AddBulletHitScene,
    HitThrough,

    /// <summary>Another bullet starts from the hit actor to further targets.</summary>
    AddReflectTargetCount,

    /// <summary>More volleys.</summary>
    AddSeqBulletCount,
    AddBulletEffect,
}
