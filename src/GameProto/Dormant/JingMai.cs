/*
 * Pushes a player's JingMai entries and carries two kinds of level-up: the plain request gives
 * only a number of times, while the extra one names the entry by its JingMaiID.
 */
namespace net;

[Message(6700)]
public partial class CSNotifyJingMaiData
{
    public uint Score;
    public byte Total;
    [Count<uint>("JingMaiCnt", 16)] public List<CSJingMaiEntry> JingMaiList;
}

[Record]
public partial class CSJingMaiEntry { public uint JingMaiID, JingMaiLv, JingMaiExtraLv, JingMaiExp; }

[Message(6701)]
public partial class CSJingMaiLvUpReq { public uint Times; }

[Message(6702)]
public partial class CSJingMaiLvUpRes { public ProtoResult Result; }

[Message(6703)]
public partial class CSJingMaiExtraLvUpReq { public uint JingMaiID; }

[Message(6704)]
public partial class CSJingMaiExtraLvUpRes { public ProtoResult Result; }
