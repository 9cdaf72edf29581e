namespace net;

[Message(10253)]
public partial class CSNotifyXianJieActSignCfg
{
    public uint ReSignMoneyType; // price of signing for a missed day: currency type or item id
    public uint ReSignMoneyCount; // amount of it
    [Count<uint>("ConfigCnt", 10)] public List<CSXianJieActSignCfgEntry> ConfigList;
}

[Record]
public partial class CSXianJieActSignCfgEntry
{
    public uint Days;
    [Count<uint>("BootyAwardCnt", 10)] public List<CSBootyAwardList> BootyAwardList;
}

[Message(10254)]
public partial class CSNotifyXianJieActSignData
{
    public uint ActOpenTime, ActEndTime; // server seconds
    public uint Day; // today, from 1
    [Count<uint>("DataCnt", 10)] public List<CSXianJieActSignDataEntry> DataList;
}

[Record]
public partial class CSXianJieActSignDataEntry { public uint Days, CompleteTime; public byte HaveDrawn; }

[Message(10261)]
public partial class CSXianJieActSignAwardReq { public uint SignDay; }

[Message(10262)]
public partial class CSXianJieActSignAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10255)]
public partial class CSNotifyXianJieActTaskCfg
{
    [Count<uint>("CfgCnt", 100)] public List<CSXianJieActTaskCfgEntry> CfgList;
}

[Record]
public partial class CSXianJieActTaskCfgEntry
{
    public uint TaskID;
    public uint Stage; // stage from which the task is shown
    [Text(1024)] public string TaskDesc;
    public uint MaxProgress;
    public CSBootyAwardList BootyAwardList;
}

[Message(10256)]
public partial class CSNotifyXianJieActTaskData
{
    public uint ActOpenTime, ActEndTime; // server seconds
    public uint Stage;
    [Count<uint>("DataCnt", 100)] public List<CSXianJieActTaskDataEntry> DataList;
}

[Record]
public partial class CSXianJieActTaskDataEntry
{
    public uint TaskID, Stage;
    public int Progress;
    public uint CompleteTime; // 0: not completed yet
    public byte HaveDrawn;
}

[Message(10263)]
public partial class CSXianJieActTaskAwardReq { public uint TaskID, Stage; }

[Message(10264)]
public partial class CSXianJieActTaskAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10259)]
public partial class CSNotifyXianJieActGiftCfg
{
    [Count<uint>("CfgCnt", 20)] public List<CSXianJieActGiftCfgEntry> CfgList;
}

[Record]
public partial class CSXianJieActGiftCfgEntry
{
    public uint GiftID; // id of the product that is sold for money
    [Text(1024)] public string GiftName;
    public CSBootyAwardList BootyAwardList;
    public uint SalePrice; // 0: free
    public uint LimitCnt; // purchases allowed
    public uint MoneyType;
    public uint PaymentMethod; // 2: diamonds, otherwise money
    public uint GiftRank; // id of the gift in requests
}

[Message(10260)]
public partial class CSNotifyXianJieActGiftData
{
    public uint ActOpenTime, ActEndTime; // server seconds
    [Count<uint>("DataCnt", 20)] public List<CSXianJieActGiftDataEntry> DataList;
}

/// <summary>How often the player bought a gift.</summary>
[Record]
public partial class CSXianJieActGiftDataEntry { public uint GiftRank, BuyCnt; }

[Message(10269)]
public partial class CSXianJieActGiftAwardReq { public uint GiftRank; }

[Message(10270)]
public partial class CSXianJieActGiftAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

/// <summary>Asks whether a gift may be bought for money now.</summary>
[Message(10271)]
public partial class CSXianJieActGiftAwardPreReq { public uint GiftRank; }

[Message(10272)]
public partial class CSXianJieActGiftAwardPreRes { public ProtoResult Result; public uint GiftID; }
