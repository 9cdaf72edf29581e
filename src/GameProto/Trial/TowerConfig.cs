namespace ResDef;

/// <summary>A level of the tower game.</summary>
[Record]
public partial class TowerLevelConfig
{
    public uint LevelID;
    public int PlayerInitFight; // the power with which the hero begins
    public uint PlayerInitTowerID; // the tower in which he begins
    public uint PlayerInitTowerLayer; // the floor on which he begins
    public float PlayerScale;
    public uint NextLevelID; // 0 after the last
    [Text(1024)] public string Desc;
}

/// <summary>A floor of a tower.</summary>
[Record]
public partial class TowerLayerConfig
{
    public uint LevelID, TowerID;
    public uint layer; // the floor, counted from below
    public uint MonsterID; // 0: none
    public int MonsterFight; // the power that beats what stands there; 0 for nobody
    public int MonsterScale;
    public byte IsTop; // the roof
    public byte BootyFightType; // 1: BootyFight multiplies the hero's power, else it adds
    public uint BootyEquipID; // 0: none
    public int EquipScale;
    public int BootyFight; // the power that is found there: added, or with a `BootyFightType` of 1 multiplied
}
