using net;
using ResDef;

namespace Q9Game;

/// <summary>An item: goods or equipment of a player, an empty equipment slot, or a displayed reward.</summary>
public sealed partial class GoodsInfo
{
    /// <summary>The server's id of the item; 0 if it is only displayed.</summary>
    public uint ItemGID { get; private set; }

    public uint ItemNum { get; private set; }

    public uint Level { get; private set; }

    /// <summary>Prefix and quality at the time the piece was made.</summary>
    public uint InitPrefix { get; private set; }

    /// <inheritdoc cref="InitPrefix"/>
    public uint InitQuality { get; private set; }

    public int StoneCnt { get; private set; }

    public CSEquipHoleStone[] EquipHoleStone { get; private set; } = [];

    /// <summary>Quality of a piece of equipment or a reward.</summary>
    public int EquipQuality { get; private set; }

    public int EquipPrefix { get; set; }

    public bool EquipLockState { get; private set; }

    public uint EquipStarLv { get; private set; }

    /// <summary>Progress of the wish bar towards the next star.</summary>
    public uint EquipWishVal { get; private set; }

    /// <summary>Whether the player hasn't looked at it yet.</summary>
    public bool IsNewGoods { get; private set; }

    public CSExtraAttrData? ExtraAttrData { get; private set; }

    /// <summary>The last new extra attributes that the player could choose.</summary>
    public CSExtraAttrData? ExtraXiLianAttrData { get; private set; }

    /// <summary>Whether he hasn't chosen yet. Until then a reroll shows them again, at no price.</summary>
    public bool IsRerollOpen { get; private set; }

    public ItemConfigData? ConfigData { get; private set; }

    /// <summary><see cref="ItemType.ITEM_ALL"/> for an empty slot.</summary>
    public ItemType ItemType { get; private set; }

    public uint ItemID => ConfigData?.ItemID ?? 0;

    public string ItemName => ConfigData?.ItemName ?? "";

    public EquipPosDefine EquipPos => (EquipPosDefine)(ConfigData?.EquipCfg?.Type ?? 0);

    public GoodsFuncType FuncValue => (GoodsFuncType)(ConfigData?.GoodsConfig?.Func.FuncValue ?? 0);

    /// <summary>First parameter of the goods' function: the id of a box's contents, or the number of scraps for a whole item.</summary>
    public int FuncParam => ConfigData?.GoodsConfig?.Func.ArrFuncParam[0] ?? 0;

    /// <summary>The name, with the prefix of equipment.</summary>
    public string FullName => IsEquip(this) && GetEquipPrefixParamConfig?.PrefixName is { Length: > 0 } prefix ? $"{prefix}·{ItemName}" : ItemName;

    public int Quality => IsEquip(this) ? EquipQuality : ConfigData?.Quality ?? 0;

    public static bool IsFashionDebris(GoodsInfo? info) => info?.FuncValue == GoodsFuncType.GOODS_FUNCTYPE_FASHION_DEBRIS;

    /// <summary>Number of whole items that a stack of scraps makes.</summary>
    public static uint MaxFashionDebrisNum(GoodsInfo info) => info.FuncParam > 0 ? info.ItemNum / (uint)info.FuncParam : 0;

    /// <summary>Whether it is null, an empty slot or an item that isn't in the tables.</summary>
    public static bool IsNull(GoodsInfo? info) => info?.ConfigData is not { } config || config == ItemConfigDataMgr.Instance.DefaultEmptyCfgData;

    public static bool IsEquip(GoodsInfo? info) => !IsNull(info) && info!.ItemType == ItemType.ITEM_EQUIP;

    /// <summary>Whether the logged-in player wears the piece.</summary>
    public static bool IsWearing(GoodsInfo? info) =>
        IsEquip(info) && DataCenterSys.Instance.m_curPlayerData?.EquipData.GetEquippedEquipDataByPos(info!.EquipPos) is { } worn
        && IsEquip(worn) && worn.ItemGID == info.ItemGID;

    public static bool IsStone(GoodsInfo? info) => info is not null && ItemConfigMgr.Instance.GetStoneCfg(info.ItemID) is not null;

    /// <summary>The type of the decorative frames for an equipment position.</summary>
    public static FashionType GetEquipRangeFashionType(EquipPosDefine pos) => pos is > EquipPosDefine.EquipWeapon and <= EquipPosDefine.EquipShoe
        ? FashionType.WeaponFrameFashionType + (int)pos - 1
        : FashionType.WeaponFrameFashionType;

    /// <summary>Whether the item unlocks a decorative frame for equipment.</summary>
    public static bool IsFashionRangeItem(GoodsInfo? info) =>
        info?.ConfigData?.GoodsConfig is { } goods && ItemConfigMgr.Instance.GetFashionRangeCfg(goods.ActiveFashionID) is not null;

    /// <summary>Makes this an empty slot. The level stays, as the next piece takes it over.</summary>
    public void ClearData()
    {
        ItemGID = 0;
        ItemType = ItemType.ITEM_ALL;
        ConfigData = ItemConfigDataMgr.Instance.DefaultEmptyCfgData;
        StoneCnt = 0;
        EquipQuality = 0;
        EquipPrefix = 0;
        EquipStarLv = 0;
        EquipWishVal = 0;
        m_reforgeReturnQiHun = 0;
        IsNewGoods = false;
    }

    /// <summary>Applies the server's data.</summary>
    public void UpdateData(CSItemData itemData)
    {
        LoadConfig(itemData.ItemID);
        ItemGID = itemData.ItemGID;
        ItemNum = itemData.StackCnt;
        ItemType = ConfigData?.ItemType ?? (ItemType)itemData.ItemType;
        if (ItemType != ItemType.ITEM_EQUIP || itemData.Detail.EquipDetail is not { } equip)
            return;

        Level = equip.Level;
        InitPrefix = equip.InitPrefix;
        InitQuality = equip.InitQuality;
        EquipQuality = equip.Quality;
        EquipPrefix = equip.Prefix;
        EquipLockState = equip.IsLock != 0;
        IsNewGoods = equip.IsNew != 0;
        EquipStarLv = equip.StarLv;
        EquipWishVal = equip.WishVal;
        StoneCnt = equip.StoneCnt;
        m_reforgeReturnQiHun = equip.ReforgeUseQiHun;

        // Received records are reused for the next message.
        EquipHoleStone = [.. equip.EquipHoleStone.Select(static stone => new CSEquipHoleStone { HoleID = stone.HoleID, StoneID = stone.StoneID })];
        ExtraAttrData = ProtoUtil.Copy(equip.ExtraAttrData);
        IsRerollOpen = equip.HaveXiLianTmpData != 0;
        if (IsRerollOpen)
            ExtraXiLianAttrData = ProtoUtil.Copy(equip.XiLianTmpExtraAttrData);

        UpdateUpStarAttr();
    }

    /// <summary>Makes this an item for display, which no player owns.</summary>
    public void UpdateData(uint itemId, uint level, uint count)
    {
        LoadConfig(itemId);
        if (ConfigData is null)
            DCrashReport.ReportException("invalid item exception", $"id {itemId} 配置不存在", Environment.StackTrace);

        Level = level;
        ItemNum = count;
        ItemType = ConfigData?.ItemType ?? ItemType.ITEM_GOODS;
    }

    public void UpdateData(CSBootyAwardItem item) =>
        UpdateData((BootyItemType)item.AwardItemType, (uint)item.AwardItemID, (uint)item.AwardItemCnt, item.AwardItemRunParam);

    public void UpdateData(BootyConfig booty)
    {
        UpdateData((BootyItemType)booty.ItemType, (uint)booty.ItemID, (uint)booty.ItemCnt, null);
        SetBootyQuality((int)booty.BootyQuality);
    }

    /// <summary>Makes this a reward for display. Money and the like are displayed as the item that represents them.</summary>
    /// <param name="runParam">Quality and prefix that the server has drawn.</param>
    public void UpdateData(BootyItemType bootyType, uint itemId, uint count, int[]? runParam)
    {
        if (runParam is [var quality, var prefix, ..])
            (EquipQuality, EquipPrefix) = (quality, prefix);

        ItemType = bootyType == BootyItemType.BOOTY_ITEM_TYPE_EQUIP ? ItemType.ITEM_EQUIP : ItemType.ITEM_GOODS;
        if (bootyType == BootyItemType.BOOTY_ITEM_TYPE_FIX_ATTR_EQUIP && ItemConfigMgr.Instance.GetEquipBootyCfg(itemId) is { } equip)
        {
            itemId = equip.EquipID;
            ItemType = ItemType.ITEM_EQUIP;
            (EquipQuality, EquipPrefix) = (equip.EquipQuality, equip.EquipPrefix);
            SetExtraAttrData(equip.EquipExtraAttr);
        }

        if (itemId == 0)
            itemId = ItemConfigMgr.Instance.GetItemIdByBootyItemType(bootyType);

        ConfigData = ItemConfigDataMgr.Instance.GetItemConfig(itemId);
        ItemNum = count;
    }

    /// <summary>Sets the quality of a reward. Equipment comes with the first prefix of its quality.</summary>
    public void SetBootyQuality(int quality) => (EquipQuality, EquipPrefix) = (quality, 1);

    /// <summary>Sets the extra attributes of a reward, unless it has some.</summary>
    public void SetExtraAttrData(ResZhaoShiAttrImpactData[]? attrs)
    {
        if (attrs is not { Length: > 0 } || ExtraAttrData is { ExtraAttrCount: > 0 })
            return;

        ExtraAttrData = new()
        {
            ExtraAttrList = [.. attrs.Select(static attr => new CSExtraAttrEntry
            {
                AddType = attr.AddType,
                AttrID = (byte)attr.DataType,
                ZhaoShiID = attr.ZhaoShiID,
                AttrValue = attr.Value,
            })],
        };
    }

    private void LoadConfig(uint itemId)
    {
        ConfigData = ItemConfigDataMgr.Instance.GetItemConfig(itemId);
        DLogger.EditorAssert(ConfigData is not null, "找不到道具配置{0}", itemId);
    }
}
