namespace ResDef;

[Record]
public partial class CollectItemConfig
{
    public uint ItemID;
    [Text(256)] public string ResPath, Icon;
    public int BornEffectID, BornTopEffectID, CollectEffectID, PickUpMethod, DropLevelLimit;
    public uint FuncType; // CollectItemFuncType
    public int FuncParam1, FuncParam2;
    public uint ExistTime; // seconds; 0: for good
    public float AppearTime, CollectTime; // seconds
    public uint CollectTimesLimit;
    public byte AutoCollect;
    public float AutoCollectTiem, PickRadius, FlySpeed;
    public int PickUpSound;
    public float DropWaitingTime;
    public int CanMerge;
    public uint MergeNum, MergeItemID;
    public float MergeSize, SpriteIconSize;
}

[Record]
public partial class CollectItemAnimConfig { public byte AnimType, AxisType; public float Time, Value; }
