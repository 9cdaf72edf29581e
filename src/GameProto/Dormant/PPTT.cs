/*
 * Pushes the chapter and score award tables and the player's own progress, and lets the player buy
 * battles.
 */
namespace net;

[Message(9020)]
public partial class CSNotifyPPTTCfg
{
    public uint ChapterAwardCnt;
    /// <summary>
    /// The number of entries is kept in ChapterAwardCnt, so the two must change together and stay
    /// within 50.
    /// </summary>
    [Count(nameof(ChapterAwardCnt), 50)] public CSPPTTFinChapterAwardEntry[] ChapterAwardList;
    public uint ScoreAwardCnt;
    [Count(nameof(ScoreAwardCnt), 20)] public CSPPTTScoreAwardEntry[] ScoreAwardList;
}

[Message(9021)]
public partial class CSNotifyPPTTData
{
    public uint MaxScore, DailyMaxScore;
    public uint ScoreAwardCnt;
    [Count(nameof(ScoreAwardCnt), 20)] public uint[] ScoreAwardList; // ids of the claimed awards
    public int BuyBattleNum, TodayBattleNum;
    public byte IsClick;
}

[Message(9024)]
public partial class CSBuyPPTTBattleCountReq { public byte Reserve; }

[Message(9025)]
public partial class CSBuyPPTTBattleCountRes { public ProtoResult Result; }
