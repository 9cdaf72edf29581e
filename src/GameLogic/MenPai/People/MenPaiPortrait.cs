using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Somebody of a sect, down to his sash.</summary>
public sealed class MenPaiPortrait : UIWindowWidget
{
    /// <summary>As large as all of them are drawn.</summary>
    public static readonly Vector2 FigureSize = new(180, 340);

    private Image m_imgNpcIcon;

    public void ShowNpc(MenPaiNpcConfig? npc) => UICommonCfg.SetSprite(m_imgNpcIcon, npc?.HalfBodyIcon);
}
