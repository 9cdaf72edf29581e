namespace net;

[Message(10761)]
public partial class CSNotifySingleChargeConfig
{
    public int CfgCnt;
    [Count(nameof(CfgCnt), 128)] public CSSingleChargeConfigEntry[] CfgList;
    public CSSingleChargeBigPrizeConfig BigPrizeCfg;
}

[Record]
public partial class CSSingleChargeConfigEntry { public int GoodID, Price; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSSingleChargeBigPrizeConfig { public CSBootyAwardList BootyAwardList; }

[Message(10760)]
public partial class CSNotifySingleChargeData
{
    public int AwardCnt;
    [Count(nameof(AwardCnt), 16)] public CSSingleAwardEntry[] AwardList;
    public int GoodCnt;
    [Count(nameof(GoodCnt), 16)] public CSSingleChargeGoodEntry[] GoodsList;
    public int GetBigPrizeAwardTime; // 0: not taken
}

[Record]
public partial class CSSingleAwardEntry
{
    public uint GoodID;
    public int Times; // number of claimed rewards
}

/// <summary>How often the player bought a product.</summary>
[Record]
public partial class CSSingleChargeGoodEntry { public uint GoodID; public int ChargeTimes; }

[Message(10762)]
public partial class CSSingleChargeAwardReq { public int GoodID; }

[Message(10763)]
public partial class CSSingleChargeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10866)]
public partial class CSSingleChargeGetBigPrizeReq { public byte Reserve; }

[Message(10867)]
public partial class CSSingleChargeGetBigPrizeRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
