using DEditorUIRuntime;

namespace BattleCore;

/// <summary>Element that shows a line from the caster to the end of a ray.</summary>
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
