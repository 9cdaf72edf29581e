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

    /// <param name="shift">Moves the picture in its frame to the right.</param>
    public void ShowNpc(MenPaiNpcConfig? npc, float shift = 0)
    {
        UICommonCfg.SetSprite(m_imgNpcIcon, npc?.HalfBodyIcon);
        m_imgNpcIcon.Rect.AnchoredPosition = m_imgNpcIcon.Rect.AnchoredPosition with { X = shift };
    }
}
