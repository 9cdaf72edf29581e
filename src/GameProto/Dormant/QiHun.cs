/*
 * Keeps a player's QiHun items in step and carries the actions on them: levelling, wearing, taking
 * off and refining. Actions name an item by QiHunGID, because the config id cannot tell two copies
 * apart. Apart from refining, which also returns awards, the responses bring only a result, so the
 * changed item has to come from the push.
 */
namespace net;

[Message(6612)]
public partial class CSNotifyQiHunData
{
    public byte Total; // 1: the list is the whole state, 0: only what changed
    [Count<uint>("QiHunCnt", 256)] public List<CSQiHunEntry> QiHunList;
    /// <summary>
    /// Removals need their own list, because an item missing from a partial QiHunList is unchanged,
    /// not gone.
    /// </summary>
    [Count<uint>("DelQiHunCnt", 256)] public List<uint> DelQiHunList;
}

[Record]
public partial class CSQiHunEntry
{
    public uint QiHunID; // config id
    public uint QiHunGID; // instance id
    public int Level, EquipPos;
    [Count<int>("AddQiYuanAttrCnt", 8)] public List<CSAddQiYuanAttrEntry> AddQiYuanAttrList;
}

[Record]
public partial class CSAddQiYuanAttrEntry
{
    public uint QiYuanType;
    public float AddAttrRate;
    public uint Quality;
}

[Message(6613)]
public partial class CSUpLevelQiHunReq { public uint QiHunGID, Times; }

[Message(6114)]
public partial class CSUpLevelQiHunRes { public ProtoResult Result; }

[Message(6115)]
public partial class CSWearQiHunReq { public uint QiHunGID; public int EquipPos; }

[Message(6116)]
public partial class CSWearQiHunRes { public ProtoResult Result; }

[Message(6117)]
public partial class CSUnWearQiHunReq { public uint QiHunGID; public int EquipPos; }

[Message(6118)]
public partial class CSUnWearQiHunRes { public ProtoResult Result; }

[Message(6119)]
public partial class CSQiHunTiLianReq
{
    [Count<int>("QiHunCnt", 64)] public List<uint> QiHunGIDList; // instance ids
}

[Message(6120)]
public partial class CSQiHunTiLianRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }
