/*
 * Lists what a currency bar can show and where each icon and amount comes from. The enum's numbers
 * serve as bit positions in the masks and as bounds of ranges, whereas the order of All decides
 * the order on screen; the two differ, so an entry can be moved in All without touching its
 * number. CurrencyDisplayBlock builds one widget per element of All and calls Amount for the
 * entries that show a plain number.
 */
using ResDef;

namespace Q9Game;

/// <summary>Entries of a currency bar. A window selects them with a bit mask.</summary>
public enum TopDisplayItemType
{
    /// <summary>
    /// Starting at 1 leaves bit 0 of a mask without an entry.
    /// </summary>
    TOP_DIS_ITEM_TYPE_EXP = 1,
    TOP_DIS_ITEM_TYPE_STMA = 2,
    TOP_DIS_ITEM_TYPE_GOLD = 3,
    /// <summary>
    /// The last type for which IsBasic is true; a number inserted before it would join the default
    /// entries.
    /// </summary>
    TOP_DIS_ITEM_TYPE_DIAMOND = 4,
    TOP_DIS_ITEM_TYPE_QIHUN = 5,
    TOP_DIS_ITEM_TYPE_LINGSHI = 6,
    TOP_DIS_ITEM_TYPE_QUNYINGBI = 7,
    /// <summary>
    /// From here to 11 the amounts are fields of the player data with icons of their own. InitUI
    /// tests these four as one range and makes them untouchable, so they must stay consecutive.
    /// </summary>
    TOP_DIS_ITEM_TYPE_QIYUAN_ZHENQI = 8,
    TOP_DIS_ITEM_TYPE_QIHUN_ZHENQI = 9,
    TOP_DIS_ITEM_TYPE_LONG_SHI = 10,
    TOP_DIS_ITEM_TYPE_FABAO_HUNLING_JIEJING = 11,
    TOP_DIS_ITEM_TYPE_WuGuan = 12,
    TOP_DIS_ITEM_TYPE_MYSTICALGROTTO = 13,
    TOP_DIS_ITEM_TYPE_GREATADVENTURE = 14,
    TOP_DIS_ITEM_TYPE_ROYAL_BATTLE = 15,
    /// <summary>
    /// Has no element in All, so its bit in a mask has no effect.
    /// </summary>
    MAX = 16,
}

/// <summary>Icon and amount of an entry of the currency bar.</summary>
/// <param name="Icon">Icon for amounts that aren't a currency; otherwise empty.</param>
internal sealed record TopDisplayItem(TopDisplayItemType Type, CurrencyType Currency, string Icon, Func<PlayerData, uint> Amount)
{
    /// <summary>All entries in the order in which the bar shows them.</summary>
    public static readonly TopDisplayItem[] All =
    [
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_EXP, CurrencyType.CURRENCY_EXP),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_STMA, CurrencyType.CURRENCY_STMA),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_GOLD, CurrencyType.CURRENCY_GOLD),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND, CurrencyType.CURRENCY_DIAMOND),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN, CurrencyType.CURRENCY_EQUIP_CURRENCY),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_WuGuan, CurrencyType.CURRENCY_WUGUAN_SCORE),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_ROYAL_BATTLE, CurrencyType.CURRENCY_ROYAL_SCORE),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_MYSTICALGROTTO, CurrencyType.CURRENCY_MYSTICAL_GROTTO_CRYSTAL),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_LINGSHI, CurrencyType.CURRENCY_SUIJIAOYIN),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_QUNYINGBI, CurrencyType.CURRENCY_CARDCHIP),
        new(TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIYUAN_ZHENQI, default, "icon_nddq", static player => player.QiYuanZhenQi),
        new(TopDisplayItemType.TOP_DIS_ITEM_TYPE_QIHUN_ZHENQI, default, "icon_dhdq", static player => player.QiHunZhenQi),
        new(TopDisplayItemType.TOP_DIS_ITEM_TYPE_LONG_SHI, default, "icon_yuanshen_ys", static player => player.LongShi),
        new(TopDisplayItemType.TOP_DIS_ITEM_TYPE_FABAO_HUNLING_JIEJING, default, "icon_hl_lhjj", static player => player.HunLingJieJing),
        Money(TopDisplayItemType.TOP_DIS_ITEM_TYPE_GREATADVENTURE, CurrencyType.CURRENCY_GREAT_ADVENTURE_REEL),
    ];

    /// <summary>Whether a bar shows the entry by default.</summary>
    public bool IsBasic => Type <= TopDisplayItemType.TOP_DIS_ITEM_TYPE_DIAMOND;

    /// <summary>
    /// The empty icon tells the bar to look the icon up by currency. The amount is read from the
    /// given player at each call, so it is never stale.
    /// </summary>
    private static TopDisplayItem Money(TopDisplayItemType type, CurrencyType currency) => new(type, currency, "", player => player.GetMoney(currency));
}
