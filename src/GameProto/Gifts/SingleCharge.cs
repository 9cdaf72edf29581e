/*
 * Rewards purchases of single products, with one big prize on top. One notification brings the
 * products with price and booty, another the player's progress, and the two are matched by GoodID.
 * That id is an int in the configuration and the claim request but a uint in the progress entries,
 * so a lookup across them needs a conversion.
 */
namespace net;

[Message(10761)]
public partial class CSNotifySingleChargeConfig
{
    [Count<int>("CfgCnt", 128)] public List<CSSingleChargeConfigEntry> CfgList;
    public CSSingleChargeBigPrizeConfig BigPrizeCfg;
}

[Record]
public partial class CSSingleChargeConfigEntry { public int GoodID, Price; public CSBootyAwardList BootyAwardList; }

[Record]
public partial class CSSingleChargeBigPrizeConfig { public CSBootyAwardList BootyAwardList; }

[Message(10760)]
public partial class CSNotifySingleChargeData
{
    /// <summary>
    /// Counts claims, while GoodsList counts purchases; judging a product takes both lists, joined
    /// by GoodID.
    /// </summary>
    [Count<int>("AwardCnt", 16)] public List<CSSingleAwardEntry> AwardList;
    [Count<int>("GoodCnt", 16)] public List<CSSingleChargeGoodEntry> GoodsList;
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
