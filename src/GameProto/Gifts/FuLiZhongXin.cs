/*
 * Carries the entries of a hub of functions and activities, with its parameters in the same
 * message. Parameters are pairs of id and text rather than fields, so a reader searches Data for
 * the FuncID it wants. A separate request asks when an activity type opens next.
 */
namespace net;

[Message(10910, Member = "NotifyWelfareCenterCfg")]
public partial class CSNotifyWelfareCenterConfig
{
    public CSWelfareCenterConfig Config;
    public CSWelfareCenterParamConfig Param;
}

[Record]
public partial class CSWelfareCenterConfig
{
    [Count<int>("Count", 10)] public List<CSWelfareCenterConfigEntry> Data;
}

[Record]
public partial class CSWelfareCenterConfigEntry
{
    public int SysID; // function that must be open
    public int ActivityTypeID; // activity that must be open; 0: none
    public int SortIndex;
    [Text(128)] public string Icon;
}

[Record]
public partial class CSWelfareCenterParamConfig
{
    [Count<int>("Count", 10)] public List<CSWelfareCenterParamConfigEntry> Data;
}

[Record]
public partial class CSWelfareCenterParamConfigEntry
{
    public uint FuncID; // `FuLiZhongXinParamType`
    /// <summary>
    /// Text for every parameter; how to read it depends on FuncID.
    /// </summary>
    [Text(128)] public string FuncParam;
}

[Message(11003)]
public partial class CSGetActivityNextOpenTimeReq { public int ActivityType; }

[Message(11004)]
public partial class CSGetActivityNextOpenTimeRes { public int ActivityType; public uint OpenTime; }

/// <summary>
/// The numbers are matched with FuncID, so renumbering a member would make its lookup miss.
/// </summary>
public enum FuLiZhongXinParamType { IconPath = 1, IsOpenMask = 2 }
