using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that shows a line from the caster to the end of a ray.</summary>
public sealed class SkillElemLineEffect : SkillElemData
{
    public SkillEffectInfo m_effectInfo = new();

    /// <summary>The line turns with the caster.</summary>
    public bool m_isFollowForward;

    /// <summary>Angle to the caster's direction.</summary>
    public FP m_rotateDegree;
    public SkillDummyParam m_dummyParam = new();

    /// <summary>The line ends at the scenery, or is reflected there.</summary>
    public bool m_checkRaycast;
    public int m_maxCheckReflectCount = 1;
    public FP m_maxDistance;
    [SharedByClones] public SkillBulletHitLayerMask m_raycastMask = new();
}
