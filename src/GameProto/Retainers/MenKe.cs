/*
 * Carries the state of the retainers, their stations and the draws, together with the requests
 * that change them. Requests name their target by id, and the costs and effects of a level are in
 * config records such as MenKeUpgradeConfig and StationUpgradeConfig. The answers hold just a
 * ProtoResult, so new levels and occupants have to be read from the notify messages.
 */
namespace net;

[Message(6900)]
public partial class CSNotifyMenKeData
{
    public byte IsAll; // 1: the list is the whole state
    /// <summary>
    /// An entry's MenKeID and Level together pick a MenKeUpgradeConfig row. Unless IsAll is 1, a
    /// retainer missing from this list must not be taken as lost.
    /// </summary>
    [Count<int>("MenKeCnt", 64)] public List<CSMenKeEntry> MenKeList;
}

[Record]
public partial class CSMenKeEntry { public int MenKeID, Level; }

[Message(6901)]
public partial class CSNotifyMenKeStationData
{
    /// <summary>
    /// Matches SuitLevel of its config, whereas the field below matches a SuitID.
    /// </summary>
    public int QualitySuitLevel; // `StationQualitySuitConfig`; 0: none
    public int LevelSuitID; // `StationLevelSuitConfig`; 0: none
    public uint FightVal;
    [Count<int>("StationCnt", 5)] public List<CSStationEntry> StationList;
}

[Record]
public partial class CSStationEntry
{
    public int StationID, Level;
    public CSMenKeEntry MenKeInfo; // MenKeID 0: the station is empty
    /// <summary>
    /// The limit of 4 equals the number of MenKeEquipType values, 0 to 3. Weapon is 0, so a Slot of
    /// 0 is a real piece and does not mean empty.
    /// </summary>
    [Count<int>("StationEquipCnt", 4)] public List<CSStationEquipEntry> StationEquipList;
}

[Record]
public partial class CSStationEquipEntry
{
    public int Slot; // `MenKeEquipType`
    public int Level;
}

[Message(6902)]
public partial class CSMenKeActivateReq { public int MenKeID; }

[Message(6903)]
public partial class CSMenKeActivateRes { public ProtoResult Result; }

[Message(6904)]
public partial class CSMenKeSetStationReq { public int MenKeID, TargetStationID; }

[Message(6905)]
public partial class CSMenKeSetStationRes { public ProtoResult Result; }

[Message(6906)]
public partial class CSMenKeUpgradeReq { public int MenKeID; }

[Message(6907)]
public partial class CSMenKeUpgradeRes { public ProtoResult Result; }

[Message(6908)]
public partial class CSMenKeStationUpgradeReq { public int StationID; }

[Message(6909)]
public partial class CSMenKeStationUpgradeRes { public ProtoResult Result; }

[Message(6910)]
public partial class CSMenKeStationAutoUpgradeReq { public byte Reserve; }

[Message(6911)]
public partial class CSMenKeStationAutoUpgradeRes { public ProtoResult Result; }

[Message(6912)]
public partial class CSMenKeEquipUpgradeReq { public int StationID, Slot; }

[Message(6913)]
public partial class CSMenKeEquipUpgradeRes { public ProtoResult Result; }

[Message(6914)]
public partial class CSMenKeEquipAutoUpgradeReq { public int StationID; }

[Message(6915)]
public partial class CSMenKeEquipAutoUpgradeRes { public ProtoResult Result; }

[Message(6916)]
public partial class CSNotifyMenKeDrawRecord
{
    public byte IsAll; // 1: the list is the whole record
    [Count<uint>("RecordCnt", 30)] public List<CSMenKeDrawRecordEntry> RecordList;
}

[Record]
public partial class CSMenKeDrawRecordEntry
{
    [Text(64)] public string RoleName;
    public uint ItemID, ItemCnt;
    public uint Time; // server seconds
}

[Message(6917)]
public partial class CSNotifyMenKeDrawEnsureCnt
{
    public int PurpleEnsureCnt; // draws within which a purple retainer is certain
}
