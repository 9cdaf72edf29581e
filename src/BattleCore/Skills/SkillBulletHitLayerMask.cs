/*
 * Independent flags, all false in a new mask until someone sets them.
 */
namespace BattleCore;

/// <summary>What stops a bullet.</summary>
public sealed class SkillBulletHitLayerMask
{
    public bool m_maskGround;
    public bool m_maskWall;
    public bool m_maskItem;
    public bool m_maskActor;
}
