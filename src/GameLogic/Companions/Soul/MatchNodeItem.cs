/*
 * Draws one star of the awakening map. WakeUpPage calls Init on each node at every refresh, and
 * Init sets position, colours, text and line anew, so a reused node keeps nothing of its earlier
 * content.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Node on the map of awakenings, with the line to the next one and its bonus over the one before.</summary>
public sealed class MatchNodeItem : UIWindowWidget
{
    /// <summary>Widths of the line.</summary>
    private const float c_litLine = 5, c_darkLine = 2;

    private static readonly Color s_lit = UICommonCfg.ParseColor("f0c66e"), s_dark = UICommonCfg.ParseColor("d5dce6");

    private Image m_imgLine, m_imgIcon;
    private SceneObject m_goLit;
    private ZorText m_textGain;

    public void Init(Vector2 place, Vector2? next, bool isLit, ResAttrImpactData[] attrs, ResAttrImpactData[] before)
    {
        transform.AnchoredPosition = place;
        m_goLit.SetActive(isLit);
        UICommonCfg.SetSprite(m_imgIcon, isLit ? "icon_star" : "icon_star_off");
        m_imgLine.Color = m_textGain.Color = isLit ? s_lit : s_dark;
        var gains = attrs.Select(attr => GetGain(attr, before)).OfType<AttrDisplayInfo>();
        m_textGain.Text = string.Join('\n', gains.Select(static gain => $"{gain.attrName} +{gain.strVal}"));

        var toNext = (next ?? place) - place;
        m_imgLine.Rect.SizeDelta = new(toNext.Length(), isLit ? c_litLine : c_darkLine);
        m_imgLine.Rect.LocalEuler = new(0, 0, float.RadiansToDegrees(MathF.Atan2(toNext.Y, toNext.X)));
    }

    private static AttrDisplayInfo? GetGain(ResAttrImpactData attr, ResAttrImpactData[] before)
    {
        // Values are totals of a level, so 150 after 100 shows +50. A type that is new counts from
        // 0; without a gain, null keeps it out of the text.
        var gain = attr.Value - (Array.Find(before, old => old.DataType == attr.DataType)?.Value ?? 0);
        return gain > 0 ? AttrHelper.GetAttrDisplayInfo(attr.DataType, attr.AddType, gain) : null;
    }
}
