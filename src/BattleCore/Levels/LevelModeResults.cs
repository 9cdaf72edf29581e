namespace BattleCore;

// What a game mode adds to a player's result. The mode's level logic fills its own.

public sealed class BattlePlayRuntimePvpExtraData
{
    public int KillCnt, DiedCnt, Level;
    public int LastKillTime; // milliseconds of battle time
    public int AssistCnt;
}

public sealed class BattleWuJinExtraData
{
    public int Wave, ReRandomSkillCount, CurLevelPlayerWaveCount;
}

public sealed class BattleWorldBossExtraData
{
    public readonly List<LevelBoxSkillData> m_skillDatas = [];
}

public sealed class JianghuBossExtraData
{
    public int BossPhase;
}

/// <summary>One unit of a rival's defence.</summary>
public sealed class BattleUnitEntry
{
    public int SlotID, SlotType, ID;
}

public sealed class BattleXianDaoXunDanExtraData
{
    public int StageID;
}

public sealed class BattleGodTreeExtraData
{
    public int BuildingTaCnt, NextWaveButtonCnt, UseTaKind;
}

/// <summary>How a rival is shown.</summary>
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
