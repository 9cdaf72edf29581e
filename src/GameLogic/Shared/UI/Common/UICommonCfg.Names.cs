using ResDef;

namespace Q9Game;

/// <summary>Names of difficulties, equipment positions, kinds of goods, tiers and currencies.</summary>
public static partial class UICommonCfg
{
    public static string? GetLevelDifficultName(LevelDifficultType type) => type switch
    {
        LevelDifficultType.DifficultNormal => G.R(TextDefine.ID_LABEL_COMM_DIFFICULT_NORMAL),
        LevelDifficultType.DifficultElite => G.R(TextDefine.ID_LABEL_COMM_DIFFICULT_ELITE),
        LevelDifficultType.DifficultHell => G.R(TextDefine.ID_LABEL_COMM_DIFFICULT_HELL),
        _ => null,
    };

    /// <summary>Like <see cref="GetLevelDifficultName"/>, with the texts for chapters.</summary>
    public static string GetChapterDifficultName(LevelDifficultType type) => type switch
    {
        LevelDifficultType.DifficultNormal => G.R(TextDefine.ID_LABEL_COMM_DIFFICULT_NORMAL),
        LevelDifficultType.DifficultElite => G.R(TextDefine.ID_LABEL_CHAPTER_ELITE),
        LevelDifficultType.DifficultHell => G.R(TextDefine.ID_LABEL_CHAPTER_HELL),
        _ => "",
    };

    /// <summary>Short text for a level.</summary>
    public static string GetLevelMark(long level) => $"Lv.{level}";

    public static string GetEquipPosName(EquipPosDefine pos)
    {
        var isNamed = pos is > EquipPosDefine.EquipWeapon and <= EquipPosDefine.EquipShoe;
        // The names of the positions have consecutive ids, beginning with the weapon's.
        return G.R(isNamed ? TextDefine.ID_LABEL_EQUIP_WEAPON + (int)pos - 1 : TextDefine.ID_LABEL_EQUIP_WEAPON);
    }

    public static string GetGoodTypeName(GoodsTypeDefine type) => G.R(type switch
    {
        GoodsTypeDefine.GOODS_TYPE_FOR_SHOW => TextDefine.ID_LABEL_EQUIP_GOODS_TYPE_FOR_SHOW,
        GoodsTypeDefine.GOODS_TYPE_CONSUMABLE => TextDefine.ID_LABEL_EQUIP_GOODS_TYPE_CONSUMABLE,
        _ => TextDefine.ID_LABEL_EQUIP_GOODS_TYPE_RES,
    });

    public static string GetEquipPinJieName(int pinjie) => G.R(TextDefine.ID_LABEL_EQUIP_JIE, TextConfigMgr.Instance.NumberToChinese(pinjie));

    public static string GetCurrencyIconName(CurrencyType currencyType, bool isRichText = false)
    {
        var icon = GetCurrencyItem(currencyType)?.IconName ?? "";
        return isRichText && icon.Length > 0 ? GetRichIconName(icon) : icon;
    }

    public static string GetCurrencyName(CurrencyType currencyType) => GetCurrencyItem(currencyType)?.ItemName ?? "";

    /// <summary>The icon of the goods, which for some depends on the player's sex.</summary>
    public static string ItemCfgIconNameBySex(GoodsConfig? goodsConfig) => goodsConfig is null ? "" : new ItemConfigData(goodsConfig).IconName;

    /// <summary>Colours the amount by its currency, if that has a colour.</summary>
    public static string GetCurrencyColor(CurrencyType currencyType, string amountText, bool isRealMoney = false) => currencyType switch
    {
        _ when isRealMoney => G.R(TextDefine.ID_COLOR_COMM_MONEY, amountText),
        CurrencyType.CURRENCY_GOLD => G.R(TextDefine.ID_COLOR_COMM_GOLD, amountText),
        CurrencyType.CURRENCY_DIAMOND => G.R(TextDefine.ID_COLOR_COMM_DIAMOND, amountText),
        _ => amountText,
    };

    private static ItemConfigData? GetCurrencyItem(CurrencyType type) => ItemConfigData.GetItemConifgData(ItemConfigMgr.Instance.GetItemIdByCurrencyType(type));
}
