/*
 * Carries a score adventure with awards for finished chapters and for the best score of the day.
 * Message 9500 brings the configuration and 9501 the player's state. The requests claim score
 * awards, buy battles or report a click; the last two are answered with a ProtoResult alone, so
 * the counts and the click flag are found in the state message.
 */
namespace net;

[Message(9500)]
public partial class CSNotifyIslandAdventureCfg
{
    [Count<uint>("ChapterAwardCnt", 50)] public List<CSIslandAdventureFinAwardCfg> ChapterAwardList;
    [Count<uint>("ScoreAwardCnt", 20)] public List<CSIslandAdventureScoreAwardCfg> ScoreAwardList;
}

[Record]
public partial class CSIslandAdventureFinAwardCfg { public uint FinChapterID; public CSBootyAwardList BootyList; }

[Record]
public partial class CSIslandAdventureScoreAwardCfg
{
    public uint ID;
    public uint NeedDailyMaxScore; // the best daily score it needs
    [Text(1024)] public string Desc;
    public CSBootyAwardList BootyList;
}

[Message(9501)]
public partial class CSNotifyIslandAdventureData
{
    public uint MaxScore, DailyMaxScore;
    /// <summary>
    /// Together with DailyMaxScore this decides what is left to claim. With awards 1 and 2 needing
    /// 100 and 300, a best daily score of 350 and only 1 in the list, award 2 is still open.
    /// </summary>
    [Count<uint>("ScoreAwardCnt", 20)] public List<uint> ScoreAwardList; // ids of the claimed awards
    public int BuyBattleNum, TodayBattleNum;
    public byte IsClick;
}

[Message(9502)]
public partial class CSIslandAdventureScoreAwardReq { public uint ID; public byte IsAll; }

[Message(9503)]
public partial class CSIslandAdventureScoreAwardRes
{
    public ProtoResult Result;
    public CSBootyAwardList BootyAwardList;
}

[Message(9504)]
public partial class CSBuyIslandAdventureCntReq { public byte Reserve; }

[Message(9505)]
public partial class CSBuyIslandAdventureCntRes { public ProtoResult Result; }

[Message(9506)]
public partial class CSIslandAdventureClickReq { public byte Reserve; }

[Message(9507)]
public partial class CSIslandAdventureClickRes { public ProtoResult Result; }

[Message(9508)]
public partial class CSNotifyAdventureFirstData { public ulong RoleID; public uint Score; }
