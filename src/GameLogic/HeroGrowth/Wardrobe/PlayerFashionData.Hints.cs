using ResDef;

namespace Q9Game;

/// <summary>Conditions of the outfits' red dots, and the order of their lists.</summary>
public sealed partial class PlayerFashionData
{
    /// <summary>All outfits except those of wings and mounts, which have windows of their own.</summary>
    private IEnumerable<FashionInfo> Wardrobe =>
        m_dictFashionInfoMaps.Values.Where(static info => info.FashionType is not (FashionType.WingFashionType or FashionType.HorseFashionType));

    /// <summary>Whether the player has enough of the item that unlocks an outfit, or of equipment after which it can be cut.</summary>
    /// <param name="autoActiveFashionId">Id of the item, and of the look of the equipment.</param>
    public static bool CheckCanActiveFashion(uint autoActiveFashionId, uint needItemCnt) =>
        DataCenterSys.Instance.m_curPlayerData is { } player
        && (player.GetItemNum(autoActiveFashionId) >= needItemCnt || player.EquipData.GetAllBagItemDatas().Count(
            item => item.ConfigData?.EquipCfg?.FashionID == autoActiveFashionId) >= needItemCnt);

    /// <summary>Whether the outfit is locked and the player has all items that unlock it.</summary>
    public static bool CheckShowActiveBtn(FashionInfo info) => !info.m_isActive && info.m_fashionCfgData?.ActiveItem is { ItemId: not 0, IsMet: true };

    /// <summary>As <see cref="CheckShowActiveBtn"/>, but only for outfits that cost nothing but items.</summary>
    public static bool CheckCanActiveByGood(FashionInfo info) => info.ActiveType == FashionActiveType.GoodActiveType && CheckShowActiveBtn(info);

    /// <summary>Sorts worn outfits first, then those that can be unlocked or upgraded, then owned ones.</summary>
    public static void SortFashionList(List<FashionInfo> list) => list.Sort(static (a, b) => RankOf(a).CompareTo(RankOf(b)));

    /// <summary>Whether any outfit can be unlocked, of wings and mounts, too.</summary>
    public bool CheckAllCanActive() => m_dictFashionInfoMaps.Values.Any(CheckCanActiveByGood);

    /// <summary>Whether any outfit can be upgraded, of wings and mounts, too.</summary>
    public bool CheckHaveCanUpStar() => m_dictFashionInfoMaps.Values.Any(static info => info.IsCanUpStar());

    /// <summary>Whether an outfit of the wardrobe can be unlocked. Frames for equipment don't count.</summary>
    public bool CheckFashionNodeCanActive() => Wardrobe.Any(static info => !ItemConfigMgr.CheckFashionIsRange(info.FashionType) && CheckCanActiveByGood(info));

    /// <summary>Whether an outfit of the wardrobe can be upgraded.</summary>
    public bool CheckFashionNodeHaveCanUpStar() => Wardrobe.Any(static info => info.IsCanUpStar());

    public bool CheckCanActiveByFashionType(FashionType type) => GetFashionInfosByFashionType(type).Exists(CheckCanActiveByGood);

    public bool CheckCanUpStarByFashionType(FashionType type) => GetFashionInfosByFashionType(type).Exists(static info => info.IsCanUpStar());

    public bool HasRedDot(FashionType type) => CheckCanActiveByFashionType(type) || CheckCanUpStarByFashionType(type);

    /// <summary>Whether the outfit of an item has all its stars, so that more of the item is useless.</summary>
    public bool IsMaxStarByItemId(uint itemId, bool showTip)
    {
        var fashionId = ItemConfigMgr.Instance.GetGoodsConfig((int)itemId)?.ActiveFashionID ?? 0;
        var isMax = GetFashionInfoByFashionId(fashionId) is { m_isActive: true } info && info.IsMaxStar();
        if (isMax && showTip)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_TIPS_FASHION_STAR_MAX);

        return isMax;
    }

    private static bool LacksItem(FashionInfo info) => info is { m_isActive: false, m_isWearing: false, m_fashionCfgData.ActiveItem.Have: 0 };

    /// <summary>
    /// Sort key of an outfit; false sorts before true. Worn outfits come first and transformations last. In between each way of unlocking has
    /// its own order.
    /// </summary>
    private static (bool, bool, bool, bool, bool, int, uint) RankOf(FashionInfo info) => info.ActiveType switch
    {
        FashionActiveType.UnrealActiveType => (!info.m_isWearing, true, !info.m_isActive, !CheckShowActiveBtn(info), !LacksItem(info), 0, info.m_fashionId),
        FashionActiveType.PvpAwardType => (!info.m_isWearing, false, true, true, !info.m_isActive, 0, info.m_fashionId),
        _ => (
            !info.m_isWearing, false, !CheckShowActiveBtn(info), !info.IsCanUpStar(), !info.m_isActive,
            info.m_fashionCfgData?.FashionQuality ?? 0, info.m_fashionId),
    };
}
