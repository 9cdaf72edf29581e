using DEditorUIRuntime;

namespace BattleCore;

/// <summary>What a bullet can hit: parts of the scenery, and actors.</summary>
public sealed class SkillBulletHitLayerMask : DDataPropertyBase
{
    public bool m_maskWall = true;
    public bool m_maskGround = true;
    public bool m_maskItem = true;
    public bool m_maskActor = true;
}
