namespace ResDef;

/// <summary>A level of the tower game.</summary>
[Record]
public partial class TowerLevelConfig
{
    public uint LevelID;
    public int PlayerInitFight;
    public uint PlayerInitTowerID, PlayerInitTowerLayer;
    public float PlayerScale;
    public uint NextLevelID; // 0 after the last
    [Text(1024)] public string Desc;
}

/// <summary>A floor of a tower.</summary>
[Record]
public partial class TowerLayerConfig
{
    public uint LevelID, TowerID, layer;
    public uint MonsterID; // 0: none
    public int MonsterFight, MonsterScale;
    public byte IsTop; // the roof
    public byte BootyFightType; // 1: BootyFight multiplies the hero's power, else it adds
    public uint BootyEquipID; // 0: none
    public int EquipScale, BootyFight;
}
