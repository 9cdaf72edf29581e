/*
 * Synchronises red nodes: the server sends a list of them, and the client records or clears one by
 * its type and parameter. The answers carry a ProtoResult but not that pair, so the sender must
 * remember which node it asked about.
 */
namespace net;

public enum RedNodeType
{
    RedNodeTypeNewEquip = 1,
    RedNodeTypeClickEquipBtn = 2,
    RedNodeTypeClickTCGift = 3,
    RedNodeTypeClickFreeRename = 4,
    RedNodeTypeSingleCharge = 5,
    RedNodeTypeWXGameCircle = 6,
}

[Message(4600)]
public partial class CSNotifyRedNodeData
{
    [Count<int>("RedNodeCount", 1024)] public List<CSRedNodeEntry> RedNodeList;
}

[Record]
public partial class CSRedNodeEntry { public int RedNodeType, RedNodeParam; }

[Message(4603)]
public partial class CSClearRedNodeReq { public int RedNodeType, RedNodeParam; }

[Message(4604)]
public partial class CSClearRedNodeRes { public ProtoResult Result; }

[Message(4601)]
public partial class CSRecordRedNodeReq
{
    /// <summary>
    /// Within this class the field hides the enum of the same name, so enum members need a
    /// qualified name and a cast to int.
    /// </summary>
    public int RedNodeType; // `RedNodeType`
    public int RedNodeParam;
}

[Message(4602)]
public partial class CSRecordRedNodeRes { public ProtoResult Result; }

[Message(11510)]
public partial class CSNotifyShopRedNode { public byte ShopType, NeedRedNode; }
