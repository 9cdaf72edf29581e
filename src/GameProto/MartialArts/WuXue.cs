/*
 * Carries the levels of martial skills and the slots they are installed in. Study and level-up
 * requests name the skill, an install names skill and slot, and the replies hold only a result, so
 * new levels and slots are read from the notification.
 */
namespace net;

[Message(5000)]
public partial class CSNotifyWuXueData
{
    public byte IsTotal;
    [Count<uint>("WuXueCnt", 256)] public List<CSWuXueEntry> WuXueList;
    /// <summary>
    /// Keep in step with WuXuePosData, whose presence depends on it; a message about levels alone
    /// can leave the slots out.
    /// </summary>
    public byte HaveInstallData;
    [Present(nameof(HaveInstallData))] public CSWuXuePosData WuXuePosData;
}

[Record]
public partial class CSWuXueEntry { public uint WuXueID, WuXueLevel; }

[Record]
public partial class CSWuXuePosData
{
    [Count<uint>("WuXueInstallCnt", 2)] public List<CSWuXuePosEntry> WuXuePosList;
}

[Record]
public partial class CSWuXuePosEntry
{
    public byte Pos; // `WuXueInstallPos`
    public uint WuXueID;
}

[Message(5001)]
public partial class CSStudyWuXueReq { public uint WuXueID; }

[Message(5002)]
public partial class CSStudyWuXueRes { public ProtoResult Result; }

[Message(5003)]
public partial class CSUpWuXueLvReq { public uint WuXueID; }

[Message(5004)]
public partial class CSUpWuXueLvRes { public ProtoResult Result; }

[Message(5005)]
public partial class CSInstallWuXueReq
{
    public uint WuXueID;
    public byte Pos; // `WuXueInstallPos`
}

[Message(5006)]
public partial class CSInstallWuXueRes { public ProtoResult Result; }

[Message(5007)]
public partial class CSUninstallWuXueReq
{
    /// <summary>
    /// The slot alone is enough, as an entry pairs a Pos with one WuXueID.
    /// </summary>
    public byte Pos; // `WuXueInstallPos`
}

[Message(5008)]
public partial class CSUninstallWuXueRes { public ProtoResult Result; }

public enum WuXueInstallPos
{
    WUXUE_INSTALL_POS_NONE = 0,
    WUXUE_INSTALL_POS_LEFT = 1,
    WUXUE_INSTALL_POS_RIGHT = 2,
}
