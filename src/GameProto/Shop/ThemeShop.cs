namespace net;

[Message(10580)]
public partial class CSThemeExchangeMallCfgData
{
    public int Count;
    [Count(nameof(Count), 16)] public CSThemeExchangeMallEntry[] CfgList;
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
    public uint ExchangeCnt;
    [Count(nameof(ExchangeCnt), 16)] public CSThemeExchangeData[] ExchangeList;
}

[Record]
public partial class CSThemeExchangeData
{
    public uint GoodsID; // ExchangeID
    public uint Count; // exchanges made
}

[Message(10582)]
public partial class CSThemeExchangeReq { public uint ExchangeID; public int ExchangeCount; }

[Message(10583)]
public partial class CSThemeExchangeRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(10584)]
public partial class CSNotifyThemeExchangeParamCfg
{
    public int CfgCnt;
    [Count(nameof(CfgCnt), 10)] public CSThemeExchangeParamCfgEntry[] CfgList;
}

[Record]
public partial class CSThemeExchangeParamCfgEntry { public uint ParamID, ParamValue; }
