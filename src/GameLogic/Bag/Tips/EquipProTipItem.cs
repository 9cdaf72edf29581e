using System.Globalization;
using Engine;

namespace Q9Game;

/// <summary>The line that names an attribute, its value, and perhaps how it would change.</summary>
public sealed class EquipProTipItem : UIWindowWidget
{
    private static readonly CultureInfo s_culture = CultureInfo.InvariantCulture;

    [Child] private ZorText? m_textName;
    [Child] private ZorText? m_textValue;
    [Child] private Image? m_imgArrow;
    [Child] private ZorText? m_textChange;

    public void Init(EquipProTipItemParam param)
    {
        m_textName?.Text = param.m_proName;
        m_textValue?.Text = param.ValueText;
        m_imgArrow?.SceneObject.SetActive(param.m_change);
        if (m_textChange is null) return;
        var (isGain, change) = (param.m_changeVal > 0, Math.Abs(param.m_changeVal));
        var text = (param.m_isShowAdd ? isGain ? "+" : "-" : "") + (param.m_isPercent ? Percent(change).ToString(s_culture) + "%" : Flat(param, change));
        m_textChange.Text = param.m_isShowBracket ? $"({text})" : text;
        if (param.m_autoChangeColor) m_textChange.Color = isGain ? Color.White : Color.Red;
        m_textChange.SetActive(param.m_isShowChangeVal);
    }

    public void SetColor(Color color)
    {
        m_textName?.Color = color;
        m_textValue?.Color = color;
    }

    /// <summary>Marks the value as something that comes on top.</summary>
    public void SetExtraAttr() => m_textValue?.Text = "+" + m_textValue.Text;

    private static float Percent(float value) => (float)Math.Round(value * 100.0, 4, MidpointRounding.AwayFromZero);

    private static string Flat(EquipProTipItemParam param, float value) => (param.m_isIntType ? MathF.Floor(value) : value).ToString(s_culture);
}
