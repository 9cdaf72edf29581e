/*
 * Shows one item and decides which marks it gets. Init hands the item to the inner EquipItem, and
 * RefreshItem reads it back from there, so the marks can be renewed without passing the item
 * again.
 */
using Engine;

namespace Q9Game;

/// <summary>Cell of an item in the bag, with marks for new, wearable and better equipment.</summary>
public sealed class BagEquipItem : UIEventItem<BagEquipItem>
{
    [Child] private EquipItem m_itemEquip;
    private SceneObject m_goNew, m_goCanEquip;
    [Child] private BobbingMark m_goChange;

    public void Init(GoodsInfo info)
    {
        gameObject.Name = $"Item{info.ItemID}"; // tours find it by this name
        m_itemEquip.RefreshData(info);
        RefreshItem();
    }

    public void RefreshItem()
    {
        // Nothing to mark before an item has been set.
        if (m_itemEquip.m_curInfo is not { } info)
            return;

        var isEquip = GoodsInfo.IsEquip(info);
        var player = DataCenterSys.Instance.m_curPlayerData;
        m_itemEquip.ShowType(isEquip ? EquipItemShowType.BagEquip : EquipItemShowType.BagItem);
        var canEquip = isEquip && player is not null && player.EquipData.CheckCanEquipByPos(info.EquipPos) && player.Level >= info.ConfigData!.WearMinLv;
        m_goCanEquip.SetActive(canEquip);
        m_goNew.SetActive(isEquip && info.IsNewGoods);
        // The mark for a better piece gives way to the one for new, so the two don't show
        // together.
        m_goChange.ShowBobbing(isEquip && !info.IsNewGoods && player?.EquipData.CheckCanChangeEquippingEquip(info) == true);
    }
}
