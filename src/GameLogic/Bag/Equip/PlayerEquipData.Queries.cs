using net;
using ResDef;

namespace Q9Game;

/// <summary>Queries about the bag, worn equipment and sets.</summary>
public sealed partial class PlayerEquipData
{
    /// <summary>The size to which a player can expand his bag.</summary>
    private const int c_maxItems = 1024;

    private IEnumerable<GoodsInfo> BagEquips => BagItems.Where(static item => item.ItemType == ItemType.ITEM_EQUIP);

    private IEnumerable<GoodsInfo> BagGoods => BagItems.Where(static item => item.ItemType == ItemType.ITEM_GOODS);

    /// <summary>The slots from the weapon to the shoes.</summary>
    private IEnumerable<GoodsInfo> Slots => m_equipList.Skip(1);

    /// <summary>Set bonus of the six worn pieces, decided by the weakest one. An empty slot has no quality and no stars.</summary>
    public EquipQualitySuitConfig? QualitySuit => ItemConfigMgr.Instance.GetEquipQualitySuitCfg((uint)GetEquippedMinPinJie(), (uint)GetEquippedMinQuality());

    /// <inheritdoc cref="QualitySuit"/>
    public EquipStarLvSuitConfig? StarSuit => GetMinStarLvInfo().GetEquipMinStarLvSuitConfig;

    /// <summary>Daily limit of forge essence from salvage.</summary>
    public uint GetDailyDecomposeQiHun() => (PlayerExpConfigMgr.Instance.GetPlayerExpConfigSafely(PlayerLevel)?.DailyMaxHunQi ?? 0)
        + PrivilegeDataMgr.Instance.GetPrivilegeUIntVal(PrivilegeType.PRIVILEGE_EQUIP_CURRENCY_LIMIT, out _);

    public List<GoodsInfo>? GetBagItemByItemID(uint itemId) => m_dictCfgIDItemMaps.GetValueOrDefault(itemId);

    public List<GoodsInfo> GetAllBagItemDatas() => [.. BagItems];

    /// <summary>Items in a tab of the bag.</summary>
    public List<GoodsInfo> GetItemListByTapType(EquipPageTapType tapType) => tapType switch
    {
        EquipPageTapType.Equip => [.. BagEquips],
        EquipPageTapType.All or EquipPageTapType.Material or EquipPageTapType.Consumable => GetGoodDatasByTapType(tapType),
        _ => GetAllBagItemDatas(),
    };

    /// <summary>As <see cref="GetItemListByTapType"/>, but empty for the tab of equipment.</summary>
    public List<GoodsInfo> GetGoodDatasByTapType(EquipPageTapType tapType) => tapType switch
    {
        EquipPageTapType.All => [.. BagEquips, .. BagGoods.Where(static item => item.ConfigData?.GoodsConfig is not null)],
        EquipPageTapType.Material => OfKind(GoodsTypeDefine.GOODS_TYPE_RES),
        EquipPageTapType.Consumable => OfKind(GoodsTypeDefine.GOODS_TYPE_CONSUMABLE),
        _ => [],
    };

    /// <summary>Number of items in the bag, without worn equipment.</summary>
    public int GetAllBagItemCnt() => m_dictGidItemMaps.Count;

    /// <summary>Whether even a fully expanded bag would have no room left.</summary>
    public bool CheckBagIsFull() => GetAllBagItemCnt() >= c_maxItems;

    /// <summary>Counts pieces in the bag and worn ones.</summary>
    public int GetEquipNum(uint equipId) => BagItems.Concat(Slots).Count(item => GoodsInfo.IsEquip(item) && item.ItemID == equipId);

    public List<GoodsInfo> GetAllStoneInfos() => [.. BagGoods.Where(GoodsInfo.IsStone)];

    /// <summary>Rows of the stones of a type that the player has.</summary>
    public List<StoneConfig> GetStoneConfigsByStoneType(int stoneType) =>
        ItemConfigMgr.Instance.GetStoneCfgs().FindAll(stone => stone.Type == stoneType && GetItemCountByItemId(stone.ItemID) > 0);

    public List<GoodsInfo> GetEquippedData() => [.. m_equipList.Where(static slot => slot.EquipPos != EquipPosDefine.EquipNone)];

    /// <summary>All pieces: those in the bag, followed by the worn ones.</summary>
    public List<GoodsInfo> GetAllEquipDatas() => [.. BagEquips, .. Slots.Where(static slot => slot.ItemGID != 0)];

    public int GetEquippedCount() => Slots.Count(static slot => slot.ItemGID != 0);

    /// <summary>The first piece in the bag for a position.</summary>
    public GoodsInfo? GetEquipItemDataByPos(EquipPosDefine pos) => BagEquips.FirstOrDefault(item => item.EquipPos == pos);

    public bool CheckHasSameEquipEquippedByPos(EquipPosDefine pos) => Slots.Any(slot => !GoodsInfo.IsNull(slot) && slot.EquipPos == pos);

    /// <summary>The lowest tier of the worn pieces, whatever slots are empty. 0 until the server has sent the weapon, which can't be taken off.</summary>
    public int GetEquippedMinPinJie() => Slots.Skip(1).Select(static slot => slot.ConfigData?.EquipCfg?.PinJie)
        .Aggregate(m_equipList[(int)EquipPosDefine.EquipWeapon].ConfigData?.EquipCfg?.PinJie ?? 0, static (least, next) => Math.Min(least, next ?? least));

    public int GetEquippedMinQuality() => Slots.Min(static slot => slot.EquipQuality);

    public GoodsInfo GetMinStarLvInfo() => Slots.MinBy(static slot => slot.EquipStarLv)!;

    /// <summary>Number of worn pieces of the same set.</summary>
    public int GetEquippedSuitNum(GoodsInfo? info) => info?.ConfigData?.EquipCfg?.SuitID is not (null or 0) and var suit
        ? m_equipList.Count(slot => slot.ConfigData?.EquipCfg?.SuitID == suit)
        : 0;

    /// <summary>Whether all six slots are filled, so that their stars count.</summary>
    public bool CheckEquipWakeUp() => GetEquippedCount() == (int)EquipPosDefine.EquipShoe;

    /// <summary>Star level that decides how the hero's figure glows, also on the way to a set; 0 if a slot is empty or a piece has no star.</summary>
    public uint GetEquipSuitStarLv() => CheckEquipWakeUp() ? GetMinStarLvInfo().EquipWakeUpStarLv : 0;

    /// <summary>Number of star levels in the piece's present awakening.</summary>
    public int EquipMaxUpStarNum(GoodsInfo? info) => info is null ? 0 : EquipMaxUpStarNum(info.GetEquipUpStarLvConfig?.WakeUpLv ?? 1, info.EquipPos);

    public int EquipMaxUpStarNum(int wakeUpLv, EquipPosDefine equipPos) =>
        ItemConfigMgr.Instance.GetDictEquipStarLvConfig().RawList.Count(row => row.WakeUpLv == wakeUpLv && row.EquipType == (int)equipPos);

    private List<GoodsInfo> OfKind(GoodsTypeDefine kind) => [.. BagGoods.Where(item => item.ConfigData?.GoodsConfig?.ItemType == (int)kind)];
}
