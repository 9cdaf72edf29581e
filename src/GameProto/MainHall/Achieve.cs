/*
 * Reports achievement progress and claims rewards, either one by AchieveID or all with a request
 * that carries no id.
 */
namespace net;

[Message(12502)]
public partial class CSAchieveNotifyRes
{
    public byte FullList; // 1: the list is the whole state
    /// <summary>
    /// When FullList isn't 1, merge the entries by AchieveID; an achievement missing here has not
    /// been removed.
    /// </summary>
    [Count<int>("AchieveCnt", 350)] public List<CSAchieveEntry> ArrAchieve;
}

[Record]
public partial class CSAchieveEntry
{
    public uint AchieveID;
    public int Progress, ProgressMax;
    public uint CompleteTime;
    public byte HaveDrawn;
}

[Message(12503)]
public partial class CSDrawnAchieveAwardReq { public uint AchieveID; }

[Message(12504)]
public partial class CSDrawnAchieveAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(12513)]
public partial class CSAchieveAllAwardReq { public byte Reserve; }

[Message(12514)]
public partial class CSAchieveAllAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
