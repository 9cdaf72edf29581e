/*
 * Describes gift packs of up to three boxes, some of them with content that the player picks. The
 * configuration lists the packs, boxes and possible contents, and the data response reports picks
 * and purchases. A change request names pack, box and content, while the award request carries
 * only the BagID, so picks have to be sent before it.
 */
namespace net;

/// <summary>Gift packs that the player fills, for diamonds.</summary>
[Message(10202)]
public partial class CSNotifyDiamondDiyConfig
{
    [Count<uint>("BagCnt", 20)] public List<CSDiamondDiyDataEntry> BagData;
}

[Record]
public partial class CSDiamondDiyDataEntry
{
    public uint BagID;
    [Text(1024)] public string GoodName;
    public uint CurrencyType;
    public uint CurrencyCnt; // 0: free
    public int LimitBuyCnt; // purchases allowed
    [Count<uint>("ItemBoxCnt", 3)] public List<CSDiamondItemBoxEntry> ItemBoxList;
}

[Record]
public partial class CSDiamondItemBoxEntry
{
    public uint ItemBoxID;
    public int ItemBoxType; // 1: the player picks the content, 0: it is the last of the list
    /// <summary>
    /// The order matters for a box of type 0: of the contents A, B and C it gives C, so an entry
    /// appended to the list changes the gift.
    /// </summary>
    [Count<int>("BootyCnt", 8)] public List<CSDiamondItemContentEntry> BootyData;
}

[Record]
public partial class CSDiamondItemContentEntry { public uint BootyID; public CSBootyAwardList BootyList; }

[Message(10203)]
public partial class CSDiamondDiyDataReq { public byte Reserve; }

[Message(10204)]
public partial class CSDiamondDiyDataRes
{
    public ProtoResult Result;
    [Count<uint>("BuyBagCnt", 20)] public List<CSBuyDiamondDiyDataEntry> BuyBagData;
}

[Record]
public partial class CSBuyDiamondDiyDataEntry
{
    public uint BagID, CurrencyType, CurrencyCnt;
    public int LimitBuyCnt;
    [Count<int>("OptBoxCnt", 3)] public List<CSDiamondDiyBootyEntry> OptBoxData; // the player's picks
    [Count<int>("FixBoxCnt", 3)] public List<CSDiamondDiyBootyEntry> FixBoxData;
    /// <summary>
    /// Purchases left are LimitBuyCnt minus this: 3 allowed and 1 made leave 2.
    /// </summary>
    public int BuyCnt; // number of purchases so far
}

[Record]
public partial class CSDiamondDiyBootyEntry
{
    /// <summary>
    /// Resolved in steps: the pack by BagID, the box by ItemBoxID, then the content whose BootyID
    /// equals this value.
    /// </summary>
    public uint ItemID; // BootyID of the content
    /// <summary>
    /// ItemBoxType is unsigned here but int in the configuration and the change request, so copying
    /// it there needs a cast.
    /// </summary>
    public uint ItemBoxID, ItemBoxType;
}

[Message(10205)]
public partial class CSChangeDiamondDiyReq
{
    public uint BagID, ItemBoxID;
    public int ItemBoxType;
    public uint BootyID;
}

[Message(10206)]
public partial class CSChangeDiamondDiyRes { public ProtoResult Result; public uint BagID; }

[Message(10207)]
public partial class CSNotifyDiamondDiyBuySuccAward
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(10208)]
public partial class CSGetDiamondDiyAwardReq { public uint BagID; }

[Message(10209)]
public partial class CSGetDiamondDiyAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(10210)]
public partial class CSGetDiamondDiyCfgReq { public byte Reserve; }
