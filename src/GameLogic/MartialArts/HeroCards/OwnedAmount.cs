using Engine;

namespace Q9Game;

/// <summary>Icon, name and owned amount of a token or currency. A click opens its details.</summary>
public sealed class OwnedAmount : UIEventItem<OwnedAmount>
{
    private Image m_imgStock;
    private ZorText m_textStockName, m_textStockCount;

    public void Init(Cost stock)
    {
        var item = ItemConfigDataMgr.Instance.GetItemConfig(stock.ShownItemId);
        UICommonCfg.SetSprite(m_imgStock, item?.IconName);
        m_textStockName.Text = item?.ItemName ?? "";
        m_textStockCount.Text = $"{stock.Have}";
        BindClickEvent(_ => EquipItem.SimpleClickFunc(stock.ShownItemId));
    }
}
