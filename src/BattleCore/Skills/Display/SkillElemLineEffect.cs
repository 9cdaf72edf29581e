using DEditorUIRuntime;

namespace BattleCore;

/// <summary>A line from the caster to where a ray ends.</summary>
public sealed class SkillElemLineEffect : SkillElemData
{
    public SkillEffectInfo m_effectInfo = new();
    public bool m_isFollowForward;
    public FP m_rotateDegree;
    public SkillDummyParam m_dummyParam = new();
    public bool m_checkRaycast;
    public int m_maxCheckReflectCount = 1;
    public FP m_maxDistance;
    [SharedByClones] public SkillBulletHitLayerMask m_raycastMask = new();
}
