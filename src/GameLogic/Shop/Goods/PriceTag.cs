using Engine;

namespace Q9Game;

/// <summary>What something costs, written on the button that buys it. Lives on a <c>PriceTag</c> of the template.</summary>
public sealed class PriceTag : UIWindowWidget
{
    private Image m_imgPrice;
    private ZorText m_textPrice;

    public void ShowPrice(Cost cost)
    {
        if (cost.Need == 0) ShowPrice(G.R(TextDefine.ID_LABEL_COMM_FREE));
        else ShowPrice(TextConfigMgr.Instance.GetThousandFormatStr(cost.Need), ItemConfigDataMgr.Instance.GetItemConfig(cost.ShownItemId)?.IconName);
    }

    public void ShowPrice(string text, string? icon = null)
    {
        m_textPrice.Text = text;
        m_imgPrice.SceneObject.SetActive(icon is not null);
        if (icon is not null) UICommonCfg.SetSprite(m_imgPrice, icon);
    }
}
