using net;

namespace Q9Game;

/// <summary>The shop of the season: its goods, and the points that buy them.</summary>
public sealed class ThemeShopDataMgr : BaseLogicSys<ThemeShopDataMgr>
{
    private readonly OrderedDictionary<uint, CSThemeExchangeMallEntry> m_goods = [];
    private readonly Dictionary<uint, uint> m_exchanged = [], m_params = [];

    public uint Score { get; private set; }

    /// <summary>Red dot of the button, until the player opens the shop for the first time after the login.</summary>
    public bool EntranceRed { get; set; } = true;

    public List<CSThemeExchangeMallEntry> ThemeExchangeMallCfgLst => [.. m_goods.Values];

    public override void OnRoleLogout()
    {
        Score = 0;
        EntranceRed = true;
        m_goods.Clear();
        m_params.Clear();
        m_exchanged.Clear();
    }

    /// <summary>Stores the goods that the server has sent.</summary>
    public void DisposeThemeShopCfg(CSThemeExchangeMallCfgData cfg)
    {
        foreach (var goods in cfg.CfgList)
            m_goods[goods.ExchangeID] = goods;
    }

    /// <summary>Stores the points and purchases that the server has sent.</summary>
    public void DisposeThemeShopData(CSThemeExchangeMallData data)
    {
        Score = data.Score;
        foreach (var entry in data.ExchangeList)
            m_exchanged[entry.GoodsID] = entry.Count;

        GameEvent.Get<IThemeShopUI>().UpdateThemeShopData();
    }

    /// <summary>Stores the parameters that the server has sent.</summary>
    public void DisposeThemeShopParam(CSNotifyThemeExchangeParamCfg cfg)
    {
        m_params.Clear();
        foreach (var entry in cfg.CfgList)
            m_params[entry.ParamID] = entry.ParamValue;
    }

    public uint GetThemeExchangeParamCfgById(uint id) => m_params.GetValueOrDefault(id);

    public uint GetExchanged(CSThemeExchangeMallEntry goods) => m_exchanged.GetValueOrDefault(goods.ExchangeID);

    public bool CheckCanExchange() => m_goods.Values.Any(goods => Score >= goods.Price && GetExchanged(goods) < goods.LimitBuyCnt);
}
