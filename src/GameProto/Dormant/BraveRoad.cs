/*
 * Carries an activity with two parts: a score with award levels, and a reward order with gifts.
 * Message 8400 brings the player's state, while 8403, 8408, 8409 and 8410 bring the configuration
 * that this state refers to. A claim names its award by AwardLevel and a gift purchase names its
 * gift by GiftID. The types hold only data, so nothing here checks a claim or enforces an order of
 * calls.
 */
namespace net;

[Message(8400)]
public partial class CSBraveRoadData
{
    public byte IsAll;
    public uint ActivityStartTime, ActivityEndTime;
    public CSBraveRoadActiveData BraveRoadActiveData;
    public CSRewardOrderData RewardOrderData;
}

[Record]
public partial class CSBraveRoadActiveData
{
    public int ActiveScore;
    /// <summary>
    /// Holds AwardLevel values of CSActiveAwardConfigEntry, not scores or positions. With 1 and 3
    /// in the list, level 2 has not been taken.
    /// </summary>
    [Count<int>("ActiveAwardCnt", 10)] public List<int> ActiveAwardList; // the award levels taken
}

[Record]
public partial class CSRewardOrderData
{
    public uint RewardOrderBuyTime;
    [Count<int>("RewardOrderGiftCount", 10)] public List<CSRewardOrderGiftEntry> RewardOrderGiftList;
}

[Record]
public partial class CSRewardOrderGiftEntry
{
    /// <summary>
    /// Joins the entry to the GiftID of CSBraveRoadRewardOrderCfg. It is unsigned in both, but
    /// signed in CSRewardOrderGiftBuyReq, so copying it into a request needs a cast.
    /// </summary>
    public uint GiftID;
    public byte IsGetFreeGift;
    public int BuyCnt;
}

[Message(8401)]
public partial class CSRewardOrderGiftBuyReq { public byte IsFree; public int GiftID; }

[Message(8402, Member = "CSRewardOrderGiftBuyRes")]
public partial class CSRewardOrderGiftBuyRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(8403)]
public partial class CSBraveRoadActiveAwardCfg
{
    [Count<int>("Count", 10)] public List<CSActiveAwardConfigEntry> CfgList;
}

[Record]
public partial class CSActiveAwardConfigEntry
{
    public int AwardLevel;
    public int ActiveScore; // the score it needs
    public uint AwardID;
    [Text(128)] public string ICON;
    public CSBootyAwardList BootyList;
}

[Message(8404)]
public partial class CSBraveRoadActiveBuyReq { public int Count; }

[Message(8405)]
public partial class CSBraveRoadActiveBuyRes { public ProtoResult Result; }

[Message(8406)]
public partial class CSBraveRoadActiveAwardReq { public int AwardLevel; }

[Message(8407)]
public partial class CSBraveRoadActiveAwardRes { public CSBootyAwardList BootyList; public ProtoResult Result; }

[Message(8408)]
public partial class CSBraveRoadParamCfg
{
    public int RewardOrderGoodID;
    public CSBootyAwardList RewardOrderBootyList;
    public int RewardOrderPrice, ActiveScoreMoneyType, ActiveScorePrice, ActiveScoreAddValue;
}

[Message(8409)]
public partial class CSBraveRoadRewardOrderCfgData
{
    [Count<int>("Count", 10)] public List<CSBraveRoadRewardOrderCfg> CfgList;
}

[Record]
public partial class CSBraveRoadRewardOrderCfg
{
    public int Days;
    public uint LoginFreeAwardID, GiftID;
    public int MoneyType, Price, Limit, AwardID;
    /// <summary>
    /// The free part of the gift, kept apart from BootyList because IsFree in the purchase request
    /// chooses between the two.
    /// </summary>
    public CSBootyAwardList FreeBootyList;
    public CSBootyAwardList BootyList;
}

[Message(8410)]
public partial class CSBraveRoadModelConfig
{
    public uint ItemID;
    public int ModelSize, ModelPosY;
    [Text(1024)] public string Desc;
}
