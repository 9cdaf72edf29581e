/*
 * Splits the rules from the player's state: one push carries the award tables, another the scores,
 * claimed ids and battle counts. A claim gives an award ID and an IsAll flag, and is answered with
 * a result and the awards. Buying battles and reporting a click take no parameters, so those
 * requests hold only a Reserve byte.
 */
namespace net;

/// <summary>The totem game (PPTuTeng): rewards for scores and chapters, and battles to buy. Nothing sends these records.</summary>
[Message(9020)]
public partial class CSNotifyPPTTCfg
{
    [Count<uint>("ChapterAwardCnt", 50)] public List<CSPPTTFinChapterAwardEntry> ChapterAwardList;
    /// <summary>
    /// The claimed list in CSNotifyPPTTData holds IDs of these entries, which is why both stop at
    /// 20.
    /// </summary>
    [Count<uint>("ScoreAwardCnt", 20)] public List<CSPPTTScoreAwardEntry> ScoreAwardList;
}

[Message(9021)]
public partial class CSNotifyPPTTData
{
    public uint MaxScore, DailyMaxScore;
    [Count<uint>("ScoreAwardCnt", 20)] public List<uint> ScoreAwardList; // ids of the claimed awards
    public int BuyBattleNum, TodayBattleNum;
    public byte IsClick;
}

[Message(9024)]
public partial class CSBuyPPTTBattleCountReq { public byte Reserve; }

[Message(9025)]
public partial class CSBuyPPTTBattleCountRes { public ProtoResult Result; }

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
    public CSBootyAwardList BootyAwardList;
}

[Record]
public partial class CSPPTTScoreAwardEntry
{
    /// <summary>
    /// NeedDailyMaxScore is to be compared with the day's best, DailyMaxScore, not with MaxScore.
    /// </summary>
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
