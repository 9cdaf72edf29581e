using Engine;

namespace Q9Game;

/// <summary>The line that names an attribute, its value, and whether that is better.</summary>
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

    /// <summary>Marks the value as something that comes on top.</summary>
    public void SetExtraAttr() => m_textValue?.Text = "+" + m_textValue.Text;
}
