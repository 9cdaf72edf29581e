/*
 * Moves a player's LingChi state and two separate kinds of five-element levelling between client
 * and server. Pushes carry the state, while the level-up responses hold only a result, so new
 * levels have to be read from the pushes. LingChi names an element by FiveEleType, the tokens by
 * Type.
 */
namespace net;

[Message(5800)]
public partial class CSNotifyPlayerLingChiData
{
    public int Level;
    public uint LingQi;
    /// <summary>
    /// FiveEleType, not the place in the list, tells which element an entry describes.
    /// </summary>
    [Count<uint>("FiveEleCnt", 5)] public List<CSLingChiFiveEleEntry> FiveEleList;
}

[Record]
public partial class CSLingChiFiveEleEntry { public int FiveEleType, FiveEleLevel; }

[Message(5801)]
public partial class CSNotifyPlayerLingQiData { public uint LingQi, GenLingQi, LastGenLingQiTime; }

[Message(5802)]
public partial class CSPlayerUpLingChiReq { public byte Reserve; }

[Message(5803)]
public partial class CSPlayerUpLingChiRes { public ProtoResult Result; }

[Message(5804)]
public partial class CSPlayerUpLingChiFiveEleReq { public int FiveEleType; }

[Message(5805)]
public partial class CSPlayerUpLingChiFiveEleRes { public ProtoResult Result; }

[Message(7600)]
public partial class CSNotifyFiveElemTokenData
{
    public byte IsAll; // 1: the list is the whole state, 0: only what changed
    public int ResonanceLevel;
    public uint FightVal;
    [Count<uint>("TokenCnt", 5)] public List<CSFiveElemTokenEntry> TokenList;
}

[Record]
public partial class CSFiveElemTokenEntry
{
    public int Type; // element
    public int Level;
}

[Message(7601)]
public partial class CSFiveElemTokenUpLevelReq { public int Type; }

[Message(7602)]
public partial class CSFiveElemTokenUpLevelRes { public ProtoResult Result; }

[Message(6705)]
public partial class CSNotifyMaiLuo { public uint MaiLuo; }
