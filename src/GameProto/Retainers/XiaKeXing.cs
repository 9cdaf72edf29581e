namespace net;

[Message(18201)]
public partial class CSNotifyXiaKeXingData
{
    public uint IsSysOpen; // 1: open
    public uint CurrRound;
    public uint CurrRoundEndTime; // server seconds
    public byte IsCurrRoundBought;
    public uint XiaKeLevel, XiaKeStma;
    [Count<uint>("XiaKeAwardCnt", 64)] public List<CSXiaKeAwardEntry> XiaKeAwardList;
}

[Record]
public partial class CSXiaKeAwardEntry
{
    public uint XiaKeLevel;
    public byte XiaKeAwardType; // `XiaKeXingAwardType`
    public uint AwardTime; // 0: not claimed
}

[Message(18202)]
public partial class CSXiaKeXingAwardReq
{
    public byte GetAllAward; // 1: every award due; level and type are then 0
    public uint XiaKeLevel;
    public byte AwardType; // `XiaKeXingAwardType`
}

[Message(18203)]
public partial class CSXiaKeXingAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(18204)]
public partial class CSNotifyXiaKeXingCfg
{
    [Count<uint>("XiaKeCfgCnt", 64)] public List<CSXiaKeXingConfigEntry> XiaKeCfgList;
}

/// <summary>A level of the season pass.</summary>
[Record]
public partial class CSXiaKeXingConfigEntry
{
    public uint XiaKeLevel;
    public uint UpNeedStma; // 0: the top level
    public CSBootyAwardList NormalBootyList, LingPaiBootyList;
}
