namespace net;

[Message(7400)]
public partial class CSNotifyXiaKeRoadValueConfig
{
    [Count<int>("CfgCnt", 80)] public List<CSXiaKeRoadValueConfigEntry> XiaKeRoadValueCfg;
    public uint AllLevelDailyValueMax; // limit of what all levels together give on a day
    public uint XiaKeDiffFightVal; // fight value that the hero needs to earn any
}

[Record]
public partial class CSXiaKeRoadValueConfigEntry
{
    public uint LevelID;
    public int PassValue; // gained per pass
    public int ValueMax; // limit of a day
}

[Message(7401)]
public partial class CSNotifyXiaKeRoadData
{
    public byte IsXiaKe;
    public uint XiaKeValue, DailyXiaKeValue;
    [Count<uint>("XiaKeValueCnt", 50)] public List<CSXiaKeValueDataEntry> XiaKeValueList;
}

[Record]
public partial class CSXiaKeValueDataEntry { public uint LevelID, XiaKeValue; }

[Message(7402)]
public partial class CSSetXiaKeStateReq { public byte IsXiaKe; }

[Message(7403)]
public partial class CSSetXiaKeStateRes { public ProtoResult Result; }
