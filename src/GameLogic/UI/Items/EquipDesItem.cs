/*
 * Writes an attribute's name and value into two labels; the Init overloads go from config data to
 * a number to plain strings, each handing on to the next.
 */
using System.Globalization;
using ResDef;

namespace Q9Game;

/// <summary>A line that names an attribute and tells its value.</summary>
public sealed class EquipDesItem : UIWindowWidget
{
    private ZorText m_textName, m_textValue;
    /// <summary>
    /// The raw number, before formatting; the Init that takes two strings leaves it as it was.
    /// </summary>
    private float m_val;

    public void Init(ResAttrImpactData? impactData)
    {
        if (impactData is null) return;
        var config = AttrDataConfigMgr.Instance.GetAttrDataConfigByAttrID(impactData.DataType);
        // Without a config this is true as well, since null != 0, so the next line asks for the
        // config again.
        var isPercent = impactData.AddType != (byte)ActorAttrAddType.ABSOLUTE_VAL || config?.IsShowPercent != 0;
        Init(config?.AttrName ?? "", impactData.Value, isPercent && config is not null);
    }

    /// <param name="isIntType">Cuts off what is behind the point.</param>
    /// <param name="needRichText">Colours the value by its sign.</param>
    public void Init(string strName, float val, bool showPercent = false, bool isIntType = true, bool needRichText = false)
    {
        m_val = val;
        // Percent goes before isIntType and multiplies by 100: 0.05 reads as 5 percent. Floor
        // rounds down, so -1.5 becomes -2.
        var text = showPercent ? val.ToString("P", CultureInfo.InvariantCulture)
            : isIntType ? MathF.Floor(val).ToString(CultureInfo.InvariantCulture)
            : val.ToString(CultureInfo.InvariantCulture);
        Init(strName, needRichText ? G.R(val > 0 ? TextDefine.LabelId21180456 : val < 0 ? TextDefine.LabelId21180457 : TextDefine.LabelId21180458, text) : text);
    }

    public void Init(string strName, string strVal) => (m_textName.Text, m_textValue.Text) = (strName, strVal);

    public void SetValuePos(float x, float y) => m_textValue.Rect.AnchoredPosition = new(x, y);

    public bool EqualName(string name) => m_textName.Text == name;

    public float GetVal() => m_val;
}
