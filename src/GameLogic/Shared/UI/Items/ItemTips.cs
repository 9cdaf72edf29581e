using net;
using ResDef;

namespace Q9Game;

/// <summary>The kinds of item tips; each has a window of its own.</summary>
public enum ItemTipsKind
{
    Common, // any item
    Pet,
    MenKe,
    FaBaoNew,
    Fashion,
    ShenJi,
    HuaShen,
}

/// <summary>How the tips of an item are shown.</summary>
/// <param name="YOffset">Vertical offset of the window.</param>
/// <param name="IsOtherPlayer">The item belongs to another player, so there are no actions.</param>
/// <param name="HasRemain">Keeps tips that are open already, to compare the items.</param>
/// <param name="HasButtons">Whether there are buttons for actions, such as putting the item on.</param>
/// <param name="Wearer">Another player who wears the item.</param>
/// <param name="BagIndex">Place of the item in the bag's list, from 0; -1 if it isn't in the bag.</param>
/// <param name="IsPlain">Uses the common window for machines and forms, too, instead of those that show them in action.</param>
public readonly record struct ItemTipsOptions(
    int YOffset = 0, bool HasCloseButton = true, bool IsOtherPlayer = false, bool IsLockShown = false, bool IsShowNum = true, bool HasRemain = false,
    bool HasButtons = false, OtherPlayerData? Wearer = null, int BagIndex = -1, bool IsPlain = false);

/// <summary>Opens the tips of an item, in the window of the feature that it belongs to.</summary>
public static class ItemTips
{
    private static readonly Dictionary<ItemTipsKind, Action<GoodsInfo, ItemTipsOptions>> s_openers = [];

    /// <summary>Registers the window of a kind. Kinds without one use that of <see cref="ItemTipsKind.Common"/>.</summary>
    public static void SetOpener(ItemTipsKind kind, Action<GoodsInfo> open) => SetOpener(kind, (info, _) => open(info));

    /// <summary>Registers a window that depends on the options, such as buttons in the bag.</summary>
    public static void SetOpener(ItemTipsKind kind, Action<GoodsInfo, ItemTipsOptions> open) => s_openers[kind] = open;

    /// <summary>Opens the tips of an item, in the window that is registered for its kind.</summary>
    public static void Open(GoodsInfo? info, ItemTipsOptions options)
    {
        if (info is null)
            return;

        var kind = KindOf(info);
        if (options.IsPlain && kind is ItemTipsKind.ShenJi or ItemTipsKind.HuaShen)
            kind = ItemTipsKind.Common;

        var open = s_openers.GetValueOrDefault(kind) ?? s_openers[ItemTipsKind.Common];
        open(info, options);
    }

    public static ItemTipsKind KindOf(GoodsInfo info)
    {
        if (info.ConfigData?.GoodsConfig is not { } goods)
            return ItemConfigMgr.Instance.GetFashionConfig(info.ItemID) is null ? ItemTipsKind.Common : ItemTipsKind.Fashion;

        return (GoodsFuncType)goods.Func.FuncValue switch
        {
            GoodsFuncType.GOODS_FUNCTYPE_PET or GoodsFuncType.GOODS_FUNCTYPE_PET_SUIPIAN => ItemTipsKind.Pet,
            GoodsFuncType.GOODS_FUNCTYPE_MENKE => ItemTipsKind.MenKe,
            GoodsFuncType.GOODS_FUNCTYPE_FABAONEW when goods.ItemID == goods.Func.ArrFuncParam[0] => ItemTipsKind.FaBaoNew,
            _ when goods.ActiveFashionID != 0 && info.ItemType == ItemType.ITEM_GOODS => ItemTipsKind.Fashion,
            GoodsFuncType.GOODS_FUNCTYPE_SHENJI => ItemTipsKind.ShenJi,
            GoodsFuncType.GOODS_FUNCTYPE_BIANSHEN => ItemTipsKind.HuaShen,
            _ => ItemTipsKind.Common,
        };
    }

    /// <summary>Describes goods: kind, quality, required level and number.</summary>
    public static string DescribeGoods(GoodsInfo info, int count)
    {
        var config = info.ConfigData!;
        var kind = UICommonCfg.GetGoodTypeName((GoodsTypeDefine)config.GoodsConfig!.ItemType);
        var quality = UICommonCfg.GetEquipQualityName(config.Quality);
        var level = G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, config.WearMinLv);
        return $"{kind} · {quality}\n{level} · {G.R(TextDefine.ID_LABEL_NUM_SET, count)}";
    }

    public static GoodsInfo MakeInfo(uint itemId, uint count)
    {
        var info = new GoodsInfo();
        info.UpdateData(itemId, 0, count);
        return info;
    }

    /// <summary>Makes the item of whichever argument isn't null; null if both are.</summary>
    public static GoodsInfo? MakeInfo(BootyConfig? cfg, CSBootyAwardItem? award)
    {
        var info = new GoodsInfo();
        if (cfg is not null)
            info.UpdateData(cfg);
        else if (award is not null)
            info.UpdateData(award);
        else
            return null;

        return info;
    }

    public static GoodsInfo MakeInfo(BootyBaseShowData data)
    {
        var info = MakeInfo((uint)data.ItemId, (uint)data.Num);
        info.SetBootyQuality((int)data.Quality);
        if (data.EqBtyCfg is not { } equip)
            return info;

        info.EquipPrefix = equip.EquipPrefix;
        info.SetExtraAttrData(equip.EquipExtraAttr);
        return info;
    }
}
