using Engine;

namespace Q9Game;

/// <summary>Line with an attribute's name and value, and an arrow if it is better.</summary>
public sealed class EquipProTipItem : UIWindowWidget
{
    [Child] private ZorText? m_textName;
    [Child] private ZorText? m_textValue;
    [Child] private Image? m_imgArrow;

    public void Init(EquipProTipItemParam param)
    {
        m_textName?.Text = param.m_proName;
        m_textValue?.Text = param.ValueText;
        m_imgArrow?.SceneObject.SetActive(param.m_change);
    }

    public void SetColor(Color color)
    {
        m_textName?.Color = color;
        m_textValue?.Color = color;
    }

    /// <summary>Puts a plus sign before the value.</summary>
    public void SetExtraAttr() => m_textValue?.Text = "+" + m_textValue.Text;
}
