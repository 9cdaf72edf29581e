/*
 * Carries the configuration, the player's state and the exchange itself for a shop that trades
 * awards for points or currency. ExchangeID ties them together: the state repeats it as GoodsID,
 * and the request sends it back with the number of exchanges.
 */
namespace net;

[Message(10580)]
public partial class CSThemeExchangeMallCfgData
{
    [Count<int>("Count", 16)] public List<CSThemeExchangeMallEntry> CfgList;
}

[Record]
public partial class CSThemeExchangeMallEntry
{
    public uint ExchangeID;
    public uint CurrencyType, Price; // price of one exchange
    public uint AwardID;
    public uint LimitBuyCnt; // exchanges allowed
    public CSBootyAwardList BootyList;
}

[Message(10581)]
public partial class CSThemeExchangeMallData
{
    public uint Score; // points held
    [Count<uint>("ExchangeCnt", 16)] public List<CSThemeExchangeData> ExchangeList;
}

[Record]
public partial class CSThemeExchangeData
{
    public uint GoodsID; // ExchangeID
    /// <summary>
    /// Read it against LimitBuyCnt of the same offer: with a limit of 5 and 3 here, two exchanges
    /// are left.
    /// </summary>
    public uint Count; // exchanges made
}

[Message(10582)]
public partial class CSThemeExchangeReq { public uint ExchangeID; public int ExchangeCount; }

[Message(10583)]
public partial class CSThemeExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10584)]
public partial class CSNotifyThemeExchangeParamCfg
{
    [Count<int>("CfgCnt", 10)] public List<CSThemeExchangeParamCfgEntry> CfgList;
}

[Record]
public partial class CSThemeExchangeParamCfgEntry { public uint ParamID, ParamValue; }
