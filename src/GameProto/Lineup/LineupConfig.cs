namespace ResDef;

public enum WuGuanUnitType { WUGUAN_TYPE_HUFA = 1, WUGUAN_TYPE_DIZI = 2, WUGUAN_TYPE_CHATELAIN = 3 }

public enum WuGuanUnlockType
{
    WUGUAN_UNLOCK_DEFAULT = 0,
    WUGUAN_UNLOCK_CAHPTER = 1, // by a main-story chapter
    WUGUAN_UNLOCK_BATTLE = 2, // by a number of martial hall battles
    WUGUAN_UNLOCK_CURRENCY = 3, // bought
    WUGUAN_UNLOCK_ROYAL_BATTLE = 4, // by a number of royal battles
}

/// <summary>A unit for the defence lineups of both modes.</summary>
[Record]
public partial class WuGuanUnitConfig
{
    public uint UnitID;
    public byte UnitType; // `WuGuanUnitType`
    public byte UnlockType; // `WuGuanUnlockType`
    public byte IsBattle, RoyalIsBattle; // 1: part of the mode's first lineup
    [Text(256)] public string Name;
    [Text(128)] public string Icon;
    public uint WaveID; // wave pool that the unit brings into battle
    public int Param1; // chapter, number of battles or currency type
    public int Param2; // currency amount
    public int AtkLevel, HpLevel; // star levels
    [Text(1024)] public string UnitDesc;
    public uint RoyalWaveID; // as WaveID, in the royal battle
}
