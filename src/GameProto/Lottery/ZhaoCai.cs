namespace net;

/// <summary>The fortune tree gives back a multiple of what is put in, tier by tier.</summary>
[Message(10125)]
public partial class CSNotifyZhaoCaiActCfg
{
    [Count<short>("DangWeiCfgCnt", 20)] public List<CSZhaoCaiActDangWeiCfg> DangWeiCfgList;
}

[Record]
public partial class CSZhaoCaiActDangWeiCfg
{
    public uint DangWei; // tier
    public uint MoneyType, MoneyCnt; // what is put in
    [Count<short>("RatioCfgCnt", 20)] public List<CSZhaoCaiActRatioCfgEntry> RatioCfgList;
}

[Record]
public partial class CSZhaoCaiActRatioCfgEntry
{
    public float ReturnMultiple;
    [Text(1024)] public string ShowRate; // displayed probability
}

[Message(10121)]
public partial class CSNotifyZhaoCaiActData
{
    public uint EndTime; // server seconds
    public short DangWeiFinished; // tiers played
    public byte IsAllDangWeiFinished;
    public uint MoneyType; // currency of the current tier
    public uint MoneyCnt; // amount to put in
    public float MinReturnMultiple, MaxReturnMultiple;
    public uint CumuMoneyNum; // charged so far
    public uint RequiredChargeMoney; // amount that the current tier requires
}

[Message(10122)]
public partial class CSNotifyZhaoCaiActRecords
{
    [Count<short>("RecordCnt", 3)] public List<CSZhaoCaiActRecordEntry> RecordList;
}

[Record]
public partial class CSZhaoCaiActRecordEntry
{
    [Text(64)] public string RoleName;
    public uint MoneyType, MoneyCnt;
    public float ReturnMultiple;
    public uint RecordTime; // server seconds
}

[Message(10123)]
public partial class CSZhaoCaiActInputReq { public byte Reserved; }

[Message(10124)]
public partial class CSZhaoCaiActInputRes
{
    public ProtoResult Result;
    public uint MoneyType, MoneyCnt;
    public float ReturnMultiple;
}
