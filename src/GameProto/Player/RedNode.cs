namespace net;

[Message(4601)]
public partial class CSRecordRedNodeReq
{
    public int RedNodeType; // RedNodeType
    public int RedNodeParam;
}

[Message(4602)]
public partial class CSRecordRedNodeRes { public ProtoResult Result; }

[Message(11510)]
public partial class CSNotifyShopRedNode { public byte ShopType, NeedRedNode; }
