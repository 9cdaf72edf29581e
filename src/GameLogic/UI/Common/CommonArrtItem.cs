using ResDef;

namespace Q9Game;

/// <summary>An attribute with its value, and perhaps with what it would grow by.</summary>
public sealed class CommonArrtItem : UIWindowWidget
{
    private ZorText m_textAttrName, m_textAttrValue;
    private ResAttrImpactData? m_cfg;

    /// <summary>Hides without an attribute.</summary>
    public void InitCfg(ResAttrImpactData? cfg)
    {
        m_cfg = cfg;
        Show(cfg is { DataType: not 0 });
        if (!Visible) return;
        m_textAttrName.Text = AttrDataConfigMgr.Instance.GetAttributeNameByAttrId(cfg!.DataType);
        m_textAttrValue.Text = cfg.Value.ToString();
    }

    /// <param name="addValue">The value that it would have.</param>
    public void AddValue(float addValue)
    {
        if (m_cfg is not null) m_textAttrValue.Text += $"  <color=#{UICommonCfg.GetAttrAddValueDes()}>+{addValue - m_cfg.Value}</color>";
    }
}
