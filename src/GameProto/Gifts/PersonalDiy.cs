namespace net;

/// <summary>Gift packs that the player fills, for money.</summary>
[Message(10154)]
public partial class CSNotifyCustomBagConfig
{
    [Count<uint>("BagCnt", 20)] public List<CSCustomBagDataEntry> BagData;
}

[Record]
public partial class CSCustomBagDataEntry
{
    public uint BagID; // also the id of the product that is sold for money
    [Text(1024)] public string GoodName;
    public uint Price; // 0: free
    public int LimitBuyCnt; // purchases allowed
    [Count<uint>("ItemBoxCnt", 3)] public List<CSItemBoxEntry> ItemBoxList;
}

[Record]
public partial class CSItemBoxEntry
{
    public uint ItemBoxID;
    public int ItemBoxType; // 1: the player picks the content, 0: it is the last of the list
    [Count<int>("BootyCnt", 8)] public List<CSItemContentEntry> BootyData;
}

[Record]
public partial class CSItemContentEntry { public uint BootyID; public CSBootyAwardList BootyList; }

[Message(10155)]
public partial class CSCustomBagDataReq { public byte Reserve; }

[Message(10156)]
public partial class CSCustomBagDataRes
{
    public ProtoResult Result;
    [Count<uint>("BuyBagCnt", 20)] public List<CSBuyDataEntry> BuyBagData;
}

[Record]
public partial class CSBuyDataEntry
{
    public uint BagID, Price;
    [Count<int>("OptBoxCnt", 3)] public List<CSCustomBagBootyEntry> OptBoxData; // the player's picks
    [Count<int>("FixBoxCnt", 3)] public List<CSCustomBagBootyEntry> FixBoxData;
    public int BuyCnt; // number of purchases so far
}

[Record]
public partial class CSCustomBagBootyEntry
{
    public uint ItemID; // BootyID of the content
    public uint ItemBoxID, ItemBoxType;
}

[Message(10157)]
public partial class CSChangeCustomBagReq
{
    public uint BagID, ItemBoxID;
    public int ItemBoxType;
    public uint BootyID;
}

[Message(10158)]
public partial class CSChangeCustomBagRes { public ProtoResult Result; public uint BagID; }

[Message(10159)]
public partial class CSNotifyCustomBagBuySuccAward
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10163)]
public partial class CSGetCustomBagFreeAwardReq { public uint BagID; }

[Message(10164)]
public partial class CSGetCustomBagFreeAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
