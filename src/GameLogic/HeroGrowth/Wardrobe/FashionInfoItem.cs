namespace Q9Game;

/// <summary>Icon of an outfit. A click opens its details.</summary>
public sealed class FashionInfoItem : UIWindowWidget
{
    [Child] private EquipItem m_equipItem;

    public void Init(FashionInfo info)
    {
        m_equipItem.RefreshDataByFashionInfo(info);
        m_equipItem.BindClickEvent(_ => FashionItemTipsUI.Open(info.m_fashionId));
    }
}
