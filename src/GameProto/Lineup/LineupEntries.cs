namespace net;

[Record]
public partial class CSUnlockUnitEntry
{
    public int ID;
    public int Type; // `WuGuanUnitType`
    public byte IsBattle; // 1: part of the defence lineup
}

/// <summary>A slot of the player's own defence lineup.</summary>
[Record]
public partial class CSBattleUnitEntry
{
    public int SlotID;
    public int SlotType; // `WuGuanUnitType`
    public int ID; // unit; 0: none
    public byte IsUnlock;
}

[Record]
public partial class CSBattleSlotEntry
{
    public int SlotID;
    public int ID; // unit; 0: none
}

/// <summary>A slot of another player's defence lineup.</summary>
[Record]
public partial class CSBattleDefenseEntry
{
    public int SlotID;
    public int SlotType; // `WuGuanUnitType`
    public int ID;
}

[Record]
public partial class CSBattleRecordEntry
{
    public CSRoleBaseShowData RoleBaseData; // the opponent
    public uint RecordTime; // server seconds
    public int LastRank, Rank; // before and after
    public byte IsVictory;
    public byte IsActiveBattle; // 1: the player was the attacker
}
