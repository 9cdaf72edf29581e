namespace net;

/// <summary>The picture that the whole server repairs, stage by stage.</summary>
[Message(6000)]
public partial class CSSendGlobalRepairProgressCfg
{
    [Count<int>("RepairStageCfgCnt", 20)] public List<CSRepairStageCfgEntry> RepairStageCfgData;
}

[Record]
public partial class CSRepairStageCfgEntry
{
    public int RepairStage;
    public int DrawFragment; // total number of fragments up to this stage
    public CSBootyAwardList BootyList;
    [Text(128)] public string Icon;
    [Text(256)] public string Title;
}

[Message(6001)]
public partial class CSSendSelfRepairProgressCfg
{
    [Count<int>("SelfRepairCfgCnt", 20)] public List<CSSelfRepairCfgEntry> SelfRepairCfgData;
}

[Record]
public partial class CSSelfRepairCfgEntry
{
    public int DrawFragment; // total number of fragments given by the player
    public int RepairStage; // tier
    public CSBootyAwardList BootyList;
}

[Message(6008)]
public partial class CSSendDrawOfHeroesData
{
    public uint CommitCnt; // fragments given
    [Count<uint>("SelfAwardCnt", 20)] public List<CSDrawOfHeroesStageAwardEntry> SelfAwardData;
    [Count<uint>("GlobalAwardCnt", 20)] public List<CSDrawOfHeroesStageAwardEntry> GlobalAwardData;
}

/// <summary>Whether the reward of a stage was claimed.</summary>
[Record]
public partial class CSDrawOfHeroesStageAwardEntry { public int Stage; public byte IsGetAward; }

[Message(6026)]
public partial class CSSendGlobalDrawOfHeroesPrg
{
    public int CurProgress; // fragments given by the whole server
}

[Message(6012)]
public partial class CSCommitDrawFragmentReq { public uint DrawFragmentCnt; }

[Message(6013)]
public partial class CSCommitDrawFragmentRes { public ProtoResult Result; }

[Message(6014)]
public partial class CSGetSelfDrawFragmentAwardReq { public int Stage; }

[Message(6015)]
public partial class CSGetSelfDrawFragmentAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(6027)]
public partial class CSGetGlobalDrawFragmentAwardReq { public int Stage; }

[Message(6028)]
public partial class CSGetGlobalDrawFragmentAwardRes { public ProtoResult Result; public CSBootyAwardList BootyList; }
