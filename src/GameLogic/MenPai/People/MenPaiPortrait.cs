using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Half-length portrait of an NPC.</summary>
public sealed class MenPaiPortrait : UIWindowWidget
{
    /// <summary>Size of the full-length drawings of all NPCs.</summary>
    public static readonly Vector2 FigureSize = new(180, 340);

    private Image m_imgNpcIcon;

    public void ShowNpc(MenPaiNpcConfig? npc) => UICommonCfg.SetSprite(m_imgNpcIcon, npc?.HalfBodyIcon);
}
