using DEditorUIRuntime;

namespace BattleCore;

/// <summary>The scenery that stops a bullet.</summary>
public sealed class SkillBulletHitLayerMask : DDataPropertyBase
{
    public bool m_maskWall = true;
    public bool m_maskGround = true;
    public bool m_maskItem = true;
    public bool m_maskActor = true;
}
