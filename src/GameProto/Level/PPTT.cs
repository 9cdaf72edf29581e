/*
 * Defines two request and response pairs, one for a click and one for score awards picked by ID or
 * IsAll, and records that tie booty to a score or chapter.
 */
namespace net;

[Message(9026)]
public partial class CSPPTTClickReq { public byte Reserve; }

[Message(9027)]
public partial class CSPPTTClickRes { public ProtoResult Result; }

[Message(9022)]
public partial class CSPPTTScoreAwardReq { public uint ID; public byte IsAll; }

[Message(9023)]
public partial class CSPPTTScoreAwardRes
{
    public ProtoResult Result;
    /// <summary>
    /// The click's response has no such list, only a Result.
    /// </summary>
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSPPTTScoreAwardEntry
{
    public uint ID, NeedDailyMaxScore;
    [Text(1024)] public string Desc;
    public CSBootyAwardList BootyList;
}

[Record]
public partial class CSPPTTFinChapterAwardEntry
{
    public uint FinChapterID;
    public CSBootyAwardList BootyList;
}
