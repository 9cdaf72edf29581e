using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that plays an animation on the caster. The main one, which isn't a prepare animation, also keeps the caster busy.</summary>
public sealed class SkillElemAnimation : SkillElemData
{
    public SkillDispType m_dispType;

    /// <summary>The caster first turns to the target.</summary>
    public bool m_needAimToTargetDir = true;
    public bool m_prepareAnim;

    /// <summary>Until this animation starts, the previous one continues.</summary>
    public bool m_isKeepLastAnimation;
    public int m_animatorId;
    [SharedByClones] public SkillAnimationTime m_animatorTime = new();
}

public enum SkillDispType
{
    SKILL_ACTIVE,
    SKILL_ATTACH,
    SKILL_SUB,
}

public sealed class SkillAnimationTime : DDataPropertyBase
{
    public FP m_durTime; // seconds
    public string m_animationClipPath = ""; // nothing reads it: m_animatorId selects the animation
}
