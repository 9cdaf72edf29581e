namespace ResDef;

[Record]
public partial class CollectItemConfig
{
    public uint ItemID; // names the thing in other tables
    [Text(256)] public string ResPath; // what lies on the ground
    [Text(256)] public string Icon;
    public int BornEffectID, BornTopEffectID; // rows of CommonEffectConfig for its appearance, below and above it
    public int CollectEffectID; // one for being picked up
    public int PickUpMethod;
    public int DropLevelLimit; // the hero's level from which it drops
    public uint FuncType; // CollectItemFuncType
    public int FuncParam1; // how much, or which buff, skill or reward
    public int FuncParam2;
    public uint ExistTime; // seconds; 0: for good
    public float AppearTime; // seconds of its way to the ground
    public float CollectTime; // seconds until it flies to who takes it
    public uint CollectTimesLimit;
    public byte AutoCollect; // 1: comes by itself
    public float AutoCollectTiem;
    public float PickRadius; // how near a hero must be, where the thing and not the hero decides
    public float FlySpeed;
    public int PickUpSound; // its sound
    public float DropWaitingTime;
    public int CanMerge; // 1: when many lie about, MergeNum of it become one MergeItemID
    public uint MergeNum; // so many become one `MergeItemID`
    public uint MergeItemID;
    public float MergeSize, SpriteIconSize; // its size; merged experience has the second
}

[Record]
public partial class CollectItemAnimConfig { public byte AnimType, AxisType; public float Time, Value; }
