/*
 * Requests a role's public data or the details of one item, and defines small records of what a
 * role owns or shows. A role is addressed by RoleID and WorldID, an item by its owner's RoleID and
 * ItemGID.
 */
namespace net;

[Message(2029)]
public partial class CSRoleDetailReq { public ulong RoleID; public uint WorldID; }

[Message(2030)]
public partial class CSRoleDetailRes { public ProtoResult Result; public CSPublicRoleData RoleData; }

[Message(4031)]
public partial class CSItemDetailReq { public ulong RoleID; public uint ItemGID; }

[Message(4032)]
public partial class CSItemDetailRes { public CSItemData ItemDetail; public ProtoResult Result; }

[Record]
public partial class CSFaBaoData
{
    /// <summary>
    /// Bare numbers, at most 4; the stars are only in the entries of FaBaoData.
    /// </summary>
    [Count<int>("FaBaoBattleCount", 4)] public List<uint> FaBaoBattleList;
    [Count<int>("FaBaoCount", 100)] public List<CSFaBaoShowData> FaBaoData;
}

[Record]
public partial class CSFaBaoShowData { public uint FaBaoID; public int Star; }

[Record]
public partial class CSBianShenShowData
{
    [Count<int>("BianShenCount", 32)] public List<CSBianShenShowEntry> BianShenList;
}

[Record]
public partial class CSBianShenShowEntry { public uint BianShenType; }

[Record]
public partial class CSWingDataInfo { public uint WingID; }

[Record]
public partial class CSHorseShowData { public byte IsRiding; }

[Record]
public partial class CSJingMaiData { public int Score; public byte IsOpen; }
