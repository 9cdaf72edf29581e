using net;
using ResDef;

namespace Q9Game;

/// <summary>The windows that tell about items.</summary>
public enum ItemTipsKind
{
    /// <summary>Any item.</summary>
    Common,
    Pet,
    MenKe,
    FaBaoNew,
    Fashion,
    ShenJi,
    HuaShen,
}

/// <summary>How the tips of an item are shown.</summary>
/// <param name="YOffset">0 for the usual place.</param>
/// <param name="IsOtherPlayer">The player can do nothing with it.</param>
/// <param name="HasRemain">Beside tips that are open already, to compare.</param>
/// <param name="HasButtons">The player can put it on and do what else can be done with it.</param>
/// <param name="Wearer">Another player who wears it.</param>
public readonly record struct ItemTipsLook(
    int YOffset = 0, bool HasCloseButton = true, bool IsOtherPlayer = false, bool IsLockShown = false, bool IsShowNum = true, bool HasRemain = false,
    bool HasButtons = false, PlayerEquipData? Wearer = null, int BagIndex = -1);

/// <summary>Tells about an item that the player has touched, in the window of the feature that it belongs to.</summary>
public static class ItemTips
{
    private static readonly Dictionary<ItemTipsKind, Action<GoodsInfo, ItemTipsLook>> s_openers = [];

    /// <summary>A kind without an opener is shown like <see cref="ItemTipsKind.Common"/>.</summary>
    public static void SetOpener(ItemTipsKind kind, Action<GoodsInfo> open) => SetOpener(kind, (info, _) => open(info));

    /// <summary>For tips that look otherwise in the bag, where they have buttons.</summary>
    public static void SetOpener(ItemTipsKind kind, Action<GoodsInfo, ItemTipsLook> open) => s_openers[kind] = open;

    public static void Open(GoodsInfo? info, ItemTipsLook look)
    {
        if (info is null) return;
        var open = s_openers.GetValueOrDefault(KindOf(info)) ?? s_openers[ItemTipsKind.Common];
        open(info, look);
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

    /// <summary>What kind of goods they are, how good, for whom and how many.</summary>
    public static string FactsOf(GoodsInfo info, int count)
    {
        var config = info.ConfigData!;
        var kind = UICommonCfg.GetGoodTypeName((GoodsTypeDefine)config.GoodsConfig!.ItemType);
        var quality = UICommonCfg.GetEquipQualityName(config.Quality);
        var level = G.R(TextDefine.ID_LABEL_EQUIP_LEVEL, config.WearMinLv);
        return $"{kind} · {quality}\n{level} · {G.R(TextDefine.ID_LABEL_NUM_SET, count)}";
    }

    public static GoodsInfo Make(uint itemId, uint count)
    {
        var info = new GoodsInfo();
        info.UpdateData(itemId, 0, count);
        return info;
    }

    /// <summary>Either of the two; null without both.</summary>
    public static GoodsInfo? Make(BootyConfig? cfg, CSBootyAwardItem? award)
    {
        var info = new GoodsInfo();
        if (cfg is not null) info.UpdateData(cfg);
        else if (award is not null) info.UpdateData(award);
        else return null;
        return info;
    }

    public static GoodsInfo Make(BootyBaseShowData data)
    {
        var info = Make((uint)data.ItemId, (uint)data.Num);
        info.SetBootyQuality((int)data.Quality);
        if (data.EqBtyCfg is not { } equip) return info;
        info.EquipPrefix = equip.EquipPrefix;
        info.SetExtraAttrData(equip.EquipExtraAttr);
        return info;
    }
}
