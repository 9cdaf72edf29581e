using Engine;

namespace Q9Game;

/// <summary>Something that the tavern takes or gives, and how much of it the player has. A touch tells about it.</summary>
public sealed class CardStock : UIEventItem<CardStock>
{
    private Image m_imgStock;
    private ZorText m_textStockName, m_textStockCount;

    public void Init(Cost stock)
    {
        var item = ItemConfigDataMgr.Instance.GetItemConfig(stock.ShownItemId);
        UICommonCfg.SetSprite(m_imgStock, item?.IconName);
        (m_textStockName.Text, m_textStockCount.Text) = (item?.ItemName ?? "", $"{stock.Have}");
        BindClickEvent(_ => EquipItem.SimpleClickFunc(stock.ShownItemId));
    }
}
