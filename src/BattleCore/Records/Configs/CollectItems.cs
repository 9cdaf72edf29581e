using ProtoBase;

// The columns that the battle gets. Of most tables GameProto has the whole rows, in classes of the same names.
namespace BattleCore;

/// <summary>What an item does for the player who collects it.</summary>
public enum CollectItemFuncType
{
    AddExp = 1,
    AddBuff = 2,
    AddSkill = 3, // casts a skill
    AddZhaoShi = 4, // equips a special move
    AddBootys = 5, // loot
    AddRandomSkill = 6, // teaches all players random skills
    AddCiTie = 7, // attracts other items
    AddKuangShi = 8, // ore
    AddMenKe = 9, // lets the player summon a retainer
    AddLearnSkill = 10, // teaches a skill
}

[Record]
public partial class CollectItemConfig
{
    public uint ItemID;
    [Text(256)] public string ResPath;
    public int PickUpMethod; // 2: within its own PickRadius
    public int DropLevelLimit;
    public uint FuncType; // CollectItemFuncType
    public int FuncParam1; // amount, or id of the buff, skill or loot; for a gourd how many items it looks at (0: all)
    public int FuncParam2; // 1: each player gets his own, which nobody else can collect; for a gourd also its GroupID
    public uint ExistTime; // seconds until an idle item disappears; 0: never
    public FP AppearTime, CollectTime; // seconds
    public uint CollectTimesLimit; // the battle doesn't read it
    public byte AutoCollect;
    public FP AutoCollectTiem; // seconds until it flies to its owner by itself
    public FP PickRadius;
    public FP FlySpeed; // seconds of its flight to the actor, in addition to CollectTime
    public FP DropWaitingTime; // battle time in seconds before which it never drops
    public int CanMerge;
    public uint MergeNum;
    public uint MergeItemID;
}

[Record]
public partial class CollectItemPoolConfig
{
    public uint PoolID, ItemID;
    public uint OutputType; // 2: always drops Param1 times; otherwise drawn at random with the weight Param1
    public uint Param1; // weight in the random draw; for OutputType 2 the number of drops
    public uint Param2; // 1: can be drawn repeatedly
    public FP BronID; // PoolID of BornPoolConfig
}

[Record]
public partial class CollectItemWaveConfig
{
    public uint LevelID;
    public uint WaveID; // the battle doesn't read it
    public uint triggerTime; // seconds from the start of the battle
    public uint BootyPoolID; // PoolID of CollectItemPoolConfig
    public uint Count; // number of items
    public uint BornID; // PoolID of BornPoolConfig
}

/// <summary>The types of items that a gourd attracts.</summary>
[Record]
public partial class CiTieFuncConfig
{
    public uint GroupID; // FuncParam2 of a gourd
    [Fixed(10)] public uint[] TypeList; // CollectItemFuncType
}

/// <summary>Number of skills that a box on the map grants.</summary>
[Record]
public partial class SkillBoxRandomWidgetConfig
{
    public uint ItemID;
    public uint SkillNum; // number of skills in the box
    public uint Weight;
}
