namespace BattleCore;

// Data that the game modes add to a player's result. Each mode's level logic fills in its own.

public sealed class BattlePlayRuntimePvpExtraData
{
    public int KillCnt, DiedCnt, Level;
    public int LastKillTime; // milliseconds of battle time
    public int AssistCnt;
}

public sealed class BattleWuJinExtraData
{
    public int Wave; // number of the last wave
    public int ReRandomSkillCount; // redraws of the initial skills so far
    public int CurLevelPlayerWaveCount; // waves that have ended in this battle
}

public sealed class BattleWorldBossExtraData
{
    public readonly List<LevelBoxSkillData> m_skillDatas = [];
}

public sealed class JianghuBossExtraData
{
    public int BossPhase;
}

/// <summary>A unit of a rival's lineup.</summary>
public sealed class BattleUnitEntry
{
    public int SlotID, SlotType, ID; // place in the lineup, its type, and the unit in it
}

public sealed class BattleXianDaoXunDanExtraData
{
    public int StageID;
}

public sealed class BattleGodTreeExtraData
{
    public int BuildingTaCnt, NextWaveButtonCnt, UseTaKind; // machines built, rest waves ended early, kinds of machines built
}

/// <summary>A rival's name and appearance.</summary>
public sealed class MiniRoleBaseShowData
{
    public ulong RoleID;
    public string RoleName = "";
    public byte Sex;
    public ushort Head;
    public int BodyType;
    public byte HeadSex;
    public string HeadURL = "";
    public int HeadFrame;
    public uint TitleID;
    public int FightVal, ChatFrame;
    public uint ClothID, WeaponID, HorseID, WingID;
    public int WorldID;
}
