namespace ResDef;

/// <summary>A level of the tower game.</summary>
[Record]
public partial class TowerLevelConfig
{
    public uint LevelID;
    public int PlayerInitFight; // initial power of the hero
    public uint PlayerInitTowerID; // tower where he starts
    public uint PlayerInitTowerLayer; // floor where he starts
    public float PlayerScale;
    public uint NextLevelID; // 0 after the last
    [Text(1024)] public string Desc;
}

/// <summary>A floor of a tower.</summary>
[Record]
public partial class TowerLayerConfig
{
    public uint LevelID, TowerID;
    public uint layer; // number of the floor, from the bottom
    public uint MonsterID; // 0: none
    public int MonsterFight; // power required to beat the monster; 0 if there is none
    public int MonsterScale;
    public byte IsTop; // 1: the top of the tower
    public byte BootyFightType; // 1: BootyFight multiplies the hero's power, else it adds
    public uint BootyEquipID; // 0: none
    public int EquipScale; // nothing reads it
    public int BootyFight; // power bonus found there: a factor if `BootyFightType` is 1, otherwise added
}
