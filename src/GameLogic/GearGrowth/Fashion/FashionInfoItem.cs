namespace Q9Game;

/// <summary>The icon of a fashion; a touch tells about it.</summary>
public sealed class FashionInfoItem : UIWindowWidget
{
    [Child] private EquipItem m_equipItem;

    public void Init(FashionInfo info)
    {
        m_equipItem.RefreshDataByFashionInfo(info);
        m_equipItem.BindClickEvent(_ => FashionItemTipsUI.Open(info.m_fashionId));
    }
}
