namespace ResDef;

[Record]
public partial class CollectItemConfig
{
    public uint ItemID; // id used in other tables
    [Text(256)] public string ResPath; // template of the item on the ground
    [Text(256)] public string Icon;
    public int BornEffectID, BornTopEffectID; // effects of its appearance, below and above it: rows of `CommonEffectConfig`
    public int CollectEffectID; // effect when it is picked up: row of `CommonEffectConfig`
    public int PickUpMethod; // 2: within its own PickRadius
    public int DropLevelLimit; // minimum player level
    public uint FuncType; // `CollectItemFuncType`
    public int FuncParam1; // amount, or id of the buff, skill or reward; for AddCiTie how many items it looks at, 0: all
    public int FuncParam2; // 1: every player gets his own; for AddCiTie a row of `CiTieFuncConfig`
    public uint ExistTime; // seconds until an idle item disappears; 0: never
    public float AppearTime; // seconds of its fall to the ground
    public float CollectTime; // seconds between picking it up and its flight to the actor
    public uint CollectTimesLimit; // nothing reads it
    public byte AutoCollect; // 1: collected automatically
    public float AutoCollectTiem; // seconds until it flies to its owner by itself
    public float PickRadius; // collection distance if PickUpMethod is 2; otherwise that of the hero
    public float FlySpeed; // duration of its flight to its owner in seconds
    public int PickUpSound; // sound when it is picked up
    public float DropWaitingTime; // battle time in seconds before which it never drops
    public int CanMerge; // 1: when there are many, MergeNum of them are merged into one MergeItemID
    public uint MergeNum; // number of items that are merged into one `MergeItemID`
    public uint MergeItemID;
    public float MergeSize, SpriteIconSize; // scale; experience uses MergeSize unless that is 0
}

/// <summary>A movement of items that lie on the ground. Nothing reads it.</summary>
[Record]
public partial class CollectItemAnimConfig { public byte AnimType, AxisType; public float Time, Value; }
