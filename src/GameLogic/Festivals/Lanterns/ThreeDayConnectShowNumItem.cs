/*
 * Shows an item's icon beside the count that ActorHelper reports. Both are read once in InitItem,
 * so a later change in the count needs another call.
 */
using Engine;

namespace Q9Game;

/// <summary>An item of <see cref="HeldItems"/>.</summary>
public sealed class ThreeDayConnectShowNumItem : UIEventItem<ThreeDayConnectShowNumItem>
{
    private Image m_imgItemIcon;
    private ZorText m_textItemNum;

    public void InitItem(uint itemID)
    {
        UICommonCfg.SetSprite(m_imgItemIcon, ItemConfigDataMgr.Instance.GetItemConfig(itemID)?.IconName);
        m_textItemNum.Text = $"{ActorHelper.GetItemNum(itemID)}";
        BindClickEvent(_ => EquipItem.SimpleClickFunc(itemID));
    }
}
