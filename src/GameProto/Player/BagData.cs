namespace net;

[Record]
public partial class CSBagData
{
    public byte IsAll; // 1: the list is the whole bag
    [Count<int>("ItemCnt", 1024)] public List<CSItemData> ItemData;
}

[Record]
public partial class CSEquipData
{
    public byte IsOpen;
    [Count<int>("EquipCnt", 6)] public List<CSItemData> EquipList;
    public uint FightVal;
    public uint DailyQiHunNum; // forge essence that decomposing gave today
}

[Record]
public partial class CSItemData
{
    public uint ItemGID, ItemID, StackCnt;
    public byte ItemType; // 1: goods, 2: equipment
    public uint CreateTime; // server seconds
    [Select(nameof(ItemType))] public CSItemDetail Detail;
}

[Union]
public partial class CSItemDetail
{
    [Case(1)] public CSGoodsDetail? GoodsDetail;
    [Case(2)] public CSEquipDetail? EquipDetail;
}

[Record]
public partial class CSEquipDetail
{
    public uint Level;
    [Count<int>("StoneCnt", 8)] public List<CSEquipHoleStone> EquipHoleStone;
    public int Quality;
    public byte InitQuality; // as it was found
    public int Prefix;
    public byte InitPrefix; // as it was found
    public CSExtraAttrData ExtraAttrData;
    public byte HaveXiLianTmpData;
    /// <summary>The refining result that the player hasn't accepted yet.</summary>
    [Present(nameof(HaveXiLianTmpData))] public CSExtraAttrData XiLianTmpExtraAttrData;
    public int ReforgeUseQiHun; // forge essence spent on its reforges
    public byte IsLock;
    public uint StarLv;
    public uint WishVal; // blessing of its star upgrade
    public byte IsNew;
}

[Record]
public partial class CSEquipHoleStone { public byte HoleID; public uint StoneID; }

[Record]
public partial class CSExtraAttrData
{
    [Count<byte>("ExtraAttrCount", 4)] public List<CSExtraAttrEntry> ExtraAttrList;
}

[Record]
public partial class CSExtraAttrEntry
{
    public int ZhaoShiID;
    public byte AttrID; // `ActorAttrDataType`
    public byte AddType; // `ActorAttrAddType`
    public float AttrValue;
}

[Message(4045)]
public partial class CSNotifyBagSizeData
{
    public int Size;
    public int BuyCnt; // enlargements bought
}

[Message(4046)]
public partial class CSBuyBagSizeReq { public byte Reserved; }

[Message(4047)]
public partial class CSBuyBagSizeRes { public ProtoResult Result; }
