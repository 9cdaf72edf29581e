using ProtoBase;

namespace BattleCore;

public enum CollectItemFuncType
{
    AddExp = 1,
    AddBuff = 2,
    AddSkill = 3,
    AddZhaoShi = 4,
    AddBootys = 5,
    AddRandomSkill = 6,
    AddCiTie = 7,
    AddKuangShi = 8,
    AddMenKe = 9,
    AddLearnSkill = 10,
}

[Record]
public partial class CollectItemConfig
{
    public uint ItemID;
    [Text(256)] public string ResPath;
    public int PickUpMethod; // 2: within its own PickRadius
    public int DropLevelLimit;
    public uint FuncType; // CollectItemFuncType
    public int FuncParam1;
    public int FuncParam2; // 1 keeps the item for its owner
    public uint ExistTime; // seconds an idle item stays; 0: for good
    public FP AppearTime, CollectTime; // seconds
    public uint CollectTimesLimit;
    public byte AutoCollect;
    public FP AutoCollectTiem; // seconds it waits for that
    public FP PickRadius;
    public FP FlySpeed; // seconds of its flight, on top of CollectTime
    public FP DropWaitingTime; // seconds of battle before it drops at all
    public int CanMerge;
    public uint MergeNum;
    public uint MergeItemID;
}

[Record]
public partial class CollectItemPoolConfig
{
    public uint PoolID, ItemID;
    public uint OutputType; // 2: dropped Param1 times outright, else drawn with the weight Param1
    public uint Param1; // how often it is drawn among its like; where the row is sure, how many come
    public uint Param2; // 1: put back after a draw
    public FP BronID; // PoolID of BornPoolConfig
}

[Record]
public partial class CollectItemWaveConfig
{
    public uint LevelID, WaveID;
    public uint triggerTime; // seconds from the start of the battle
    public uint BootyPoolID; // PoolID of CollectItemPoolConfig
    public uint Count; // so many things
    public uint BornID; // PoolID of BornPoolConfig
}

/// <summary>What a gourd pulls in: types of collect items.</summary>
[Record]
public partial class CiTieFuncConfig
{
    public uint GroupID; // named by the magnet's `FuncParam1`
    [Fixed(10)] public uint[] TypeList; // the kinds of things that it draws
}

/// <summary>How many skills a box on the map grants.</summary>
[Record]
public partial class SkillBoxRandomWidgetConfig
{
    public uint ItemID;
    public uint SkillNum; // so many skills are in the box
    public uint Weight;
}
