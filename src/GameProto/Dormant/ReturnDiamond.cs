/*
 * Pushes the rules and the player's totals for an event that returns diamonds for recharging, and
 * carries the claim, which takes no parameters.
 */
namespace net;

[Message(10275)]
public partial class CSNotifyReturnDiamondActConfig
{
    [Count<uint>("RatioCfgCnt", 50)] public List<CSReturnDiamondActRatioConfig> RatioCfgList;
    public uint AwardFeedbackTicketNeedDiamond; // recharged diamonds for each ticket
    public CSBootyAwardList FeedbackBootyAwardList; // reward for each ticket
    public uint MaxReturnDiamond;
}

[Record]
public partial class CSReturnDiamondActRatioConfig
{
    /// <summary>
    /// With rows for 100 and 500, a recharge of 300 reaches only the first, so the row to use is
    /// the highest minimum reached.
    /// </summary>
    public uint ChargeMoney; // minimum recharge for the ratio
    public float ReturnRatio;
}

[Message(10276)]
public partial class CSNotifyReturnDiamondActData
{
    public uint ChargeRMB, ChargeDiamond;
    public int AwardFeedbackTicketTimes;
    public uint ConsumeDiamond, ReturnDiamond;
}

[Message(10277)]
public partial class CSAwardReturnDiamondActReq { public byte Reserve; }

[Message(10278)]
public partial class CSAwardReturnDiamondActRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
