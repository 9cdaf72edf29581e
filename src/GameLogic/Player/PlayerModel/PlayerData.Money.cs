using ResDef;

namespace Q9Game;

public sealed partial class PlayerData
{
    /// <summary>How much the player has of a currency; 0 of those that nobody holds.</summary>
    public uint GetMoney(CurrencyType type) => type switch
    {
        CurrencyType.CURRENCY_STMA => Stma,
        CurrencyType.CURRENCY_GOLD => Gold,
        CurrencyType.CURRENCY_DIAMOND => Diamond,
        CurrencyType.CURRENCY_FREERELIVE => FreeReliveCnt,
        CurrencyType.CURRENCY_EQUIP_CURRENCY => QiHun,
        CurrencyType.CURRENCY_SUIJIAOYIN => SuiJiaoYin,
        CurrencyType.CURRENCY_XIAKE_VALUE => XiaKeRoadValue,
        CurrencyType.CURRENCY_XIANJUN_BAOJIN => XianJunBaoJing,
        _ => FeatureMoney.Instance.Get(type),
    };
}
