namespace net;

[Message(10243)]
public partial class CSXinChunWishAwardCfgReq { public byte Reserve; }

/// <summary>The rewards to wish for.</summary>
[Message(10233)]
public partial class CSXinChunWishAwardCfg
{
    public uint WishDay, AwardLimitCnt; // day of the next wish, and the number of rewards to pick for it
    [Count<int>("AwardCnt", 8)] public List<CSXinChunWishAwardEntry> AwardList;
}

[Record]
public partial class CSXinChunWishAwardEntry { public int BootyID; public CSBootyAwardList BootyAwardList; }

[Message(10234)]
public partial class CSXinChunWishAwardData
{
    public int EndTime; // server seconds
    public int WishDay; // day of the next wish
    public int LastWishDay; // day of the wish to collect
    public byte IsCharge; // 1: the reward is doubled, because the player has recharged today
    public int IsReveive; // 1: can be claimed, 2: received
    public int LoginDay;
    public int LastBuyCumuDay; // Day of the last gift bought; 0: none
    [Count<int>("AwardDataCnt", 20)] public List<CSXinChunWishAwardDataEntry> AwardDataList;
    [Count<int>("CumuCnt", 20)] public List<CSXinChunCumuGiftEntry> CumuBootyData;
}

[Record]
public partial class CSXinChunWishAwardDataEntry
{
    public uint Day;
    [Count<int>("OptCnt", 8)] public List<CSXinChunWishAwardEntry> OptData;
}

/// <summary>A gift that was bought, by its number of login days.</summary>
[Record]
public partial class CSXinChunCumuGiftEntry { public int Day; }

[Message(10235)]
public partial class CSChangeWishAwardReq
{
    public int Day;
    [Count<int>("BootyCnt", 8)] public List<BootyEntry> BootyList;
}

[Record]
public partial class BootyEntry { public uint BootyID; }

[Message(10236)]
public partial class CSChangeWishAwardRes { public ProtoResult Result; }

[Message(10237)]
public partial class CSReceiveWishAwardReq { public byte Reserve; }

[Message(10238)]
public partial class CSReceiveWishAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10239)]
public partial class CSXinChunWishCumuGiftCfgReq { public byte Reserve; }

[Message(10240)]
public partial class CSXinChunWishCumuGiftCfgRes
{
    public ProtoResult Result;
    [Count<int>("CfgCnt", 20)] public List<CSCumuGiftEntryCfg> CumuGiftCfg;
}

[Record]
public partial class CSCumuGiftEntryCfg
{
    public int Day; // required number of login days
    public int CurrencyType, CurrencyCnt; // price
    public CSBootyAwardList BootyAwardList;
}

[Message(10241)]
public partial class CSBuyXinChunWishCumuGiftReq { public int Day; }

[Message(10242)]
public partial class CSBuyXinChunWishCumuGiftRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
