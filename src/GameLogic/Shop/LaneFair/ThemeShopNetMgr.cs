/*
 * Passes the server's messages about the season shop to ThemeShopDataMgr and sends the exchange
 * requests.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>Talks with the server about the shop of the season.</summary>
public sealed class ThemeShopNetMgr : DataCenterModule<ThemeShopNetMgr>
{
    public override void Init()
    {
        var (client, data) = (GameClient.Instance, ThemeShopDataMgr.Instance);
        // The data manager keeps the entries of this message, so it gets a copy; from the other
        // two it takes only numbers.
        client.ListenWithCopy<CSThemeExchangeMallCfgData>(data.DisposeThemeShopCfg);
        client.Listen<CSThemeExchangeMallData>(data.DisposeThemeShopData);
        client.Listen<CSNotifyThemeExchangeParamCfg>(data.DisposeThemeShopParam);
        // Registers a way to read the score, not its present value, so later updates count.
        FeatureMoney.Instance.Register(CurrencyType.CURRENCY_THEME_MALL_SCORE, () => data.Score);
    }

    public void ThemeExchangeReq(uint id, int count) =>
        GameClient.Instance.Claim<CSThemeExchangeReq, CSThemeExchangeRes>(req => (req.ExchangeID, req.ExchangeCount) = (id, count));
}
