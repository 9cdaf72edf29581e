using net;
using ResDef;

namespace Q9Game;

/// <summary>An item as a player has it: a stack of goods, a piece of equipment, or the empty place of one.</summary>
public sealed class GoodsInfo
{
    public uint m_itemGID, m_num, m_level;

    /// <summary><see cref="ItemType.ITEM_ALL"/> marks an empty place.</summary>
    public ItemType m_itemType = ItemType.ITEM_ALL;

    /// <summary>None in an empty place.</summary>
    public ItemConfigData? m_configData;

    public int m_equipQuality, m_equipPrefix, m_reforgeReturnQiHun;
    public uint m_initQuality, m_initPrefix, m_equipStarLv, m_equipWishVal;
    public bool m_equipLockState;

    /// <summary>The player hasn't seen it yet.</summary>
    public bool m_isNewGoods;

    public CSEquipHoleStone[] m_equipHoleStone = [];
    public CSExtraAttrData? m_extraAttrData;

    /// <summary>Rolled anew, while the player hasn't chosen between these and <see cref="m_extraAttrData"/>.</summary>
    public CSExtraAttrData? m_extraXiLianAttrData;

    public uint ItemID => m_configData?.ItemID ?? 0;

    public string ItemName => m_configData?.ItemName ?? "";

    public EquipPosDefine EquipPos => (EquipPosDefine)(m_configData?.EquipCfg?.Type ?? 0);

    public static bool IsNull(GoodsInfo? info) => info?.m_configData is not { } config || config == ItemConfigDataMgr.Instance.DefaultEmptyCfgData;

    public static bool IsEquip(GoodsInfo? info) => !IsNull(info) && info!.m_itemType == ItemType.ITEM_EQUIP;

    public void ClearData()
    {
        (m_itemGID, m_itemType, m_configData, m_isNewGoods, m_equipHoleStone) = (0, ItemType.ITEM_ALL, null, false, []);
        (m_equipQuality, m_equipPrefix, m_reforgeReturnQiHun, m_equipStarLv, m_equipWishVal) = (0, 0, 0, 0, 0);
    }

    /// <summary>To show an item that nobody has.</summary>
    public void UpdateData(uint itemId, uint level, uint count)
    {
        (m_configData, m_level, m_num) = (ItemConfigDataMgr.Instance.GetItemConfig(itemId), level, count);
        m_itemType = m_configData?.ItemType ?? ItemType.ITEM_ALL;
    }

    /// <param name="itemData">Must be the caller's own, as its parts are kept.</param>
    public void UpdateData(CSItemData itemData)
    {
        UpdateData(itemData.ItemID, 0, itemData.StackCnt);
        m_itemGID = itemData.ItemGID;
        if (itemData.Detail.EquipDetail is not { } equip) return;
        (m_level, m_equipQuality, m_equipPrefix) = (equip.Level, equip.Quality, equip.Prefix);
        (m_initQuality, m_initPrefix, m_reforgeReturnQiHun) = (equip.InitQuality, equip.InitPrefix, equip.ReforgeUseQiHun);
        (m_equipLockState, m_isNewGoods, m_equipStarLv, m_equipWishVal) = (equip.IsLock != 0, equip.IsNew != 0, equip.StarLv, equip.WishVal);
        (m_extraAttrData, m_extraXiLianAttrData) = (equip.ExtraAttrData, equip.HaveXiLianTmpData != 0 ? equip.XiLianTmpExtraAttrData : null);
        m_equipHoleStone = equip.EquipHoleStone[..equip.StoneCnt];
    }
}
