/*
 * Pushes the player's TianGong and LianXie and carries the actions on them: activating, wearing,
 * taking off, and raising the level or star level. Requests name a TianGong by its type, as there
 * is no instance id, and a LianXie by LianXieID. The responses hold only a result, so the outcome
 * has to be read from the push.
 */
namespace net;

[Message(8500)]
public partial class CSNotifyTianGongData
{
    public byte IsTotal; // 1: the lists are the whole state, 0: only what changed
    /// <summary>
    /// Since TianGongType is the key in the requests, it is also the key for merging a partial
    /// list.
    /// </summary>
    [Count<uint>("TianGongCount", 16)] public List<CSTianGongEntry> TianGongList;
    [Count<uint>("LianXieCount", 16)] public List<CSLianXieEntry> LianXieList;
    public uint FightVal;
}

[Record]
public partial class CSTianGongEntry
{
    public uint TianGongType;
    public byte IsWear;
    public uint Level, StarLv;
    /// <summary>
    /// Each of the up to three entries has its own level, separate from the Level and StarLv of the
    /// TianGong.
    /// </summary>
    [Count<uint>("JueXueCount", 3)] public List<CSTianGongJueXueEntry> JueXueList;
}

[Record]
public partial class CSTianGongJueXueEntry { public uint ID, Lv; }

[Record]
public partial class CSLianXieEntry { public uint LianXieID; public byte State; }

[Message(8501)]
public partial class CSActivateTianGongReq { public uint TianGongType; }

[Message(8502)]
public partial class CSActivateTianGongRes { public ProtoResult Result; }

[Message(8503)]
public partial class CSWearTianGongReq { public uint TianGongType; }

[Message(8504)]
public partial class CSWearTianGongRes { public ProtoResult Result; }

[Message(8505)]
public partial class CSUnWearTianGongReq { public uint TianGongType; }

[Message(8506)]
public partial class CSUnWearTianGongRes { public ProtoResult Result; }

[Message(8507)]
public partial class CSTianGongUpLvReq { public uint TianGongType; }

[Message(8508)]
public partial class CSTianGongUpLvRes { public ProtoResult Result; }

[Message(8509)]
public partial class CSTianGongUpStarLvReq { public uint TianGongType; }

[Message(8510)]
public partial class CSTianGongUpStarLvRes { public ProtoResult Result; }

[Message(8511)]
public partial class CSLianXieActivateReq { public uint LianXieID; }

[Message(8512)]
public partial class CSLianXieActivateRes { public ProtoResult Result; }
