namespace net;

[Message(18201)]
public partial class CSNotifyXiaKeXingData
{
    public uint IsSysOpen; // 1: open
    public uint CurrRound;
    public uint CurrRoundEndTime; // server seconds
    public byte IsCurrRoundBought;
    public uint XiaKeLevel, XiaKeStma, XiaKeAwardCnt;
    [Count(nameof(XiaKeAwardCnt), 64)] public CSXiaKeAwardEntry[] XiaKeAwardList;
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
    public uint XiaKeCfgCnt;
    [Count(nameof(XiaKeCfgCnt), 64)] public CSXiaKeXingConfigEntry[] XiaKeCfgList;
}

/// <summary>A level of the season pass.</summary>
[Record]
public partial class CSXiaKeXingConfigEntry
{
    public uint XiaKeLevel;
    public uint UpNeedStma; // 0: the top level
    public CSBootyAwardList NormalBootyList, LingPaiBootyList;
}
