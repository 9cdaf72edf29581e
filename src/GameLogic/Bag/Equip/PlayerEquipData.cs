using net;
using ResDef;

namespace Q9Game;

/// <summary>Stores a player's worn equipment and the items in his bag.</summary>
public sealed partial class PlayerEquipData
{
    private const int c_slots = (int)EquipPosDefine.EquipShoe + 1;

    /// <summary>Worn equipment by position. The objects are reused, so references to them always show what is worn now.</summary>
    private readonly GoodsInfo[] m_equipList = [.. Enumerable.Range(0, c_slots).Select(static _ => new GoodsInfo())];

    /// <summary>The bag's items by their server id.</summary>
    private readonly Dictionary<uint, GoodsInfo> m_dictGidItemMaps = [];

    /// <summary>The stacks of goods in the bag by their id in the tables.</summary>
    private readonly Dictionary<uint, List<GoodsInfo>> m_dictCfgIDItemMaps = [];

    public uint m_equipFight { get; private set; }

    /// <summary>Forge essence that salvaging has brought today.</summary>
    public uint m_dailyQiHunNum { get; private set; }

    public bool m_isUnLockGameMainUIEquip { get; private set; }

    public IReadOnlyCollection<GoodsInfo> BagItems => m_dictGidItemMaps.Values;

    /// <summary>Replaces all worn equipment.</summary>
    /// <param name="equipData">A copy of the received record, as parts of it are kept.</param>
    /// <param name="needNotify">Whether to raise the event that unlocks the equipment page.</param>
    public void UpdateEquipData(CSEquipData equipData, bool needNotify = false)
    {
        Array.ForEach(m_equipList, static slot => slot.ClearData());
        foreach (var item in equipData.EquipList)
        {
            if (ItemConfigDataMgr.Instance.GetItemConfig(item.ItemID)?.EquipCfg is { } cfg)
                m_equipList[cfg.Type].UpdateData(item);
        }

        m_equipFight = equipData.FightVal;
        m_dailyQiHunNum = equipData.DailyQiHunNum;
        if (!needNotify)
            return;

        m_isUnLockGameMainUIEquip = equipData.IsOpen != 0;
        if (m_isUnLockGameMainUIEquip)
            GameEvent.Get<IEquipUI>().UnLockGameMainUIBtn(GameMainButton.BtnRole);
    }

    /// <summary>Applies changes to the bag; a removed item has count 0. After each login and reconnect the server sends the whole bag.</summary>
    /// <param name="bagData">A copy of the received record, as parts of it are kept.</param>
    public void UpdateBagItemData(CSBagData bagData)
    {
        var items = bagData.ItemData;
        var gone = bagData.IsAll != 0 ? m_dictGidItemMaps.Keys.Except(items.Select(static item => item.ItemGID)).ToArray() : [];
        foreach (var item in items.Concat(gone.Select(static gid => new CSItemData { ItemGID = gid })))
            UpdateItem(item);
    }

    /// <summary>The item in a slot. An empty slot has one for which <see cref="GoodsInfo.IsNull"/> is true.</summary>
    public GoodsInfo GetEquippedEquipDataByPos(EquipPosDefine posType) => m_equipList[(int)posType];

    /// <summary>Id of the worn piece in a slot; 0 if it is empty.</summary>
    public uint GetEquippedItemId(EquipPosDefine posType) => GetEquippedEquipDataByPos(posType) is var worn && GoodsInfo.IsEquip(worn) ? worn.ItemID : 0;

    /// <summary>The player's amount of an item. For equipment it includes worn pieces.</summary>
    public uint GetItemNum(uint itemId) => ItemConfigDataMgr.Instance.GetItemConfig(itemId)?.ItemType == ItemType.ITEM_GOODS
        ? (uint)GetItemCountByItemId(itemId)
        : (uint)GetEquipNum(itemId);

    /// <summary>The player's amount of goods; 0 for equipment.</summary>
    public int GetItemCountByItemId(uint itemId) => (int)(m_dictCfgIDItemMaps.GetValueOrDefault(itemId)?.Sum(static item => item.ItemNum) ?? 0);

    /// <param name="checkEquip">Whether to search worn equipment, too.</param>
    public GoodsInfo? GetItemDataByGID(uint gid, bool checkEquip = false) =>
        m_dictGidItemMaps.GetValueOrDefault(gid) ?? (checkEquip ? Array.Find(m_equipList, slot => !GoodsInfo.IsNull(slot) && slot.ItemGID == gid) : null);

    private void UpdateItem(CSItemData data)
    {
        if (!m_dictGidItemMaps.TryGetValue(data.ItemGID, out var item))
        {
            if (data.StackCnt == 0 || AddItem(data) is not { } added)
                return;

            item = added;
        }
        else if (data.StackCnt != 0)
        {
            item.UpdateData(data);
        }
        else
        {
            m_dictGidItemMaps.Remove(data.ItemGID);
            if (m_dictCfgIDItemMaps.TryGetValue(item.ItemID, out var stacks) && stacks.Remove(item) && stacks.Count == 0)
                m_dictCfgIDItemMaps.Remove(item.ItemID);
        }

        if (GoodsInfo.IsEquip(item))
            CheckGoodsItemIsNew(item);
    }

    private GoodsInfo? AddItem(CSItemData data)
    {
        var item = new GoodsInfo();
        item.UpdateData(data);
        if (GoodsInfo.IsNull(item))
        {
            DLogger.EditorFatal("找不到ID为{0}的道具配置", data.ItemID);
            return null;
        }

        m_dictGidItemMaps.Add(data.ItemGID, item);
        if (item.ItemType != ItemType.ITEM_GOODS)
            return item;

        if (!m_dictCfgIDItemMaps.TryGetValue(item.ItemID, out var stacks))
            m_dictCfgIDItemMaps.Add(item.ItemID, stacks = []);

        stacks.Add(item);
        return item;
    }
}
