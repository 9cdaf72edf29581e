namespace net;

[Message(7300)]
public partial class CSNotifyBianShenData
{
    public byte IsTotal; // 1: the list is the whole state
    public int BianShenCount;
    [Count(nameof(BianShenCount), 32)] public CSBianShenEntry[] BianShenList;
}

[Record]
public partial class CSBianShenEntry
{
    public uint BianShenType; // row of `BianShenBaseConfig`
    public byte IsWear;
    public uint Level;
    public int BianShenSkillCnt;
    [Count(nameof(BianShenSkillCnt), 5)] public CSBianShenSkillEntry[] BianShenSkillList;
    public uint StarLevel;
    public int SmeltLevel; // number of breakthroughs
    public CSBianShenSmeltAttrData SmeltAttrData;
}

[Record]
public partial class CSBianShenSkillEntry
{
    public uint SkillPos; // from 1
    public uint Level;
}

[Record]
public partial class CSBianShenSmeltAttrData
{
    public int AttrItemNum;
    [Count(nameof(AttrItemNum), 10)] public CSActorAttrKvFloatItem[] AttrItem;
}

[Message(7301)]
public partial class CSActivateBianShenReq { public int BianShenType; }

[Message(7302)]
public partial class CSActivateBianShenRes { public ProtoResult Result; }

[Message(7303)]
public partial class CSWearBianShenReq
{
    public int BianShenType;
    public uint iIdx; // slot from 0
}

[Message(7304)]
public partial class CSWearBianShenRes { public ProtoResult Result; public int BianShenType; public uint iIdx; }

[Message(7305)]
public partial class CSUnWearBianShenReq { public int BianShenType; }

[Message(7306)]
public partial class CSUnWearBianShenRes { public ProtoResult Result; }

[Message(7307)]
public partial class CSBianShenUpLvReq { public int BianShenType; }

[Message(7308)]
public partial class CSBianShenUpLvRes { public ProtoResult Result; }

[Message(7309)]
public partial class CSActivateBianShenSkillReq { public int BianShenType, SkillPos; }

[Message(7310)]
public partial class CSActivateBianShenSkillRes { public ProtoResult Result; }

[Message(7311)]
public partial class CSBianShenSkillUpLvReq { public int BianShenType, SkillPos; }

[Message(7312)]
public partial class CSBianShenSkillUpLvRes { public ProtoResult Result; }

[Message(7313)]
public partial class CSBianShenUpStarLvReq
{
    public int BianShenType;
    public uint UseItemID; // selected material
}

[Message(7314)]
public partial class CSBianShenUpStarLvRes { public ProtoResult Result; }

[Message(7315)]
public partial class CSNotifyBianShenFightData
{
    public uint FightCnt;
    [Count(nameof(FightCnt), 10)] public uint[] FightList;
}

[Message(7316)]
public partial class CSBianShenSmeltReq
{
    public int BianShenType;
    public byte IsFive; // 1: five at once
    public uint ItemID; // selected material
}

[Message(7317)]
public partial class CSBianShenSmeltRes { public ProtoResult Result; }

[Message(7318)]
public partial class CSBianShenSmeltTuPoReq { public int BianShenType; }

[Message(7319)]
public partial class CSBianShenSmeltTuPoRes { public ProtoResult Result; }

[Message(7320)]
public partial class CSBianShenCollectAwardReq { public uint CollectType; public int SortID; }

[Message(7321)]
public partial class CSBianShenCollectAwardRes { public ProtoResult Result; public CSBootyAwardList BootyAwardList; }

[Message(7322)]
public partial class CSNotifyBianShenCollectData
{
    public uint CollectAwardCnt;
    [Count(nameof(CollectAwardCnt), 180)] public CSBianShenCollectAwardEntry[] CollectAwardList;
}

/// <summary>A collection reward taken.</summary>
[Record]
public partial class CSBianShenCollectAwardEntry { public uint CollectType; public int SortID; }
