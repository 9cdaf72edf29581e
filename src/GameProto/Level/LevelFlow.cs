namespace net;

[Message(4251)]
public partial class CSStartLevelReq { public int LevelID, LevelDiffclut; }

[Message(4252)]
public partial class CSStartLevelRes { public ProtoResult Result; public int LevelID; }

/// <summary>Starts a level on the client.</summary>
[Message(4253)]
public partial class CSNotifyEnterLevel
{
    public ProtoResult Result;
    public int LevelID, LevelDiffcult;
    public ulong BattleGID; // returned with the result of the level
    public byte SkipFrameMode;
    public int RandSeed;
    [Count<int>("PlayerCnt", 6)] public List<CSActorBattleData> PlayerData;
    public byte IsHaveRelayRoomInfo;
    [Present(nameof(IsHaveRelayRoomInfo))] public CSRoomInfo RelayRoomInfo;
    public int BattleStatus; // `BattleStatus`
    public uint StartTime; // server seconds

    // The data of all modes is sent, whether their flags are set or not.
    public byte HasWuJing;
    public CSBattleLevelWuJingData WuJingData;
    public byte HasWorldBoss;
    public CSBattleLevelWorldBossData WorldBossData;
    public byte HasWuGuan;
    public CSBattleLevelWuGuanData WuGuanData;
    public byte HasMysticalGrotto;
    public CSBattleLevelMysticalGrottoData MysticalGrottoData;
    public byte HasGodTree;
    public CSBattleGodTreeData GodTreeData;
    public byte HasRoyalBattle;
    public CSBattleLevelRoyalBattleData RoyalBattleData;
    public byte HasJiangHuBiao;
    public CSBattleLevelJiangHuBiaoData JiangHuBiaoData;
    public byte HasJiangHuBoss;
    public CSBattleJiangHuBossData JiangHuBossData;
    public byte HasElementTowerData;
    public CSBattleElementTowerData ElementTowerData;
    public byte HasJHTaskLevelData;
    public CSBattleJHTaskLevelData JHTaskLevelData;
}

/// <summary>Address of the relay server over which players of a battle exchange commands.</summary>
[Record]
public partial class CSRoomInfo
{
    public uint RoomID;
    public uint RoomSeq; // the player's number in the room
    [Text(64)] public string RelaySvrHost;
    public int RelaySvrPort;
}

public enum BattleStatus
{
    BATTLE_STATUS_INIT = 1,
    BATTLE_STATUS_START_LEVEL = 2,
    BATTLE_STATUS_CREATE_RELAY_ROOM = 3,
    BATTLE_STATUS_FIN_LEVEL = 4,
    BATTLE_STATUS_FREE = 5,
    BATTLE_STATUS_PENDING = 6,
}

[Message(4180)]
public partial class CSQueryUnFinishLevelData { public byte Reserve; }

[Message(4124)]
public partial class CSNotifyUnFinishLevelData
{
    public int LevelID;
    public byte IsMultilPlayerLevel;
}

/// <summary>Asks for the start data of the unfinished battle, so that it can go on.</summary>
[Message(4147)]
public partial class CSContinueLevelReq { public byte Reserve; }

[Message(4256)]
public partial class CSRefuseReconnectLevelReq { public int LevelID; }

[Message(4257)]
public partial class CSRefuseReconnectLevelRes { public ProtoResult Result; public int LevelID; }

/// <summary>Enters a team battle again after the client's state of it no longer fitted the server's.</summary>
[Message(4182)]
public partial class CSForceEnterLevelReq { public byte Reserve; }

[Message(4181)]
public partial class CSNotifyLevelRoomStatus { public int LevelID, BattleStatus; }

/// <summary>A teammate has finished or left.</summary>
[Message(4275)]
public partial class CSNotifyTeammateFinLevel
{
    public ulong QuitRoleID;
}

[Message(6407)]
public partial class CSPvpNotifyEnterBattle
{
    public ProtoResult Result;
    public int RandSeed;
    [Count<int>("PlayerCnt", 6)] public List<MatchPlayerData> PlayerData;
    public CSRoomInfo RelayRoomInfo;
    public int MapID;
}

[Message(4102)]
public partial class CSLevelReliveReq { public int Stage, MapID; }

[Message(4103)]
public partial class CSLevelReliveRes { public ProtoResult Result; }

/// <summary>Takes the rewards of a chapter without fighting.</summary>
[Message(4162)]
public partial class CSLevelSaoDangReq { public ChapterInfo Chapter; }

[Message(4163)]
public partial class CSLevelSaoDangRes { public ProtoResult Result; public CSBootyAwardList BootyList; }

[Message(4188)]
public partial class CSLevelBianShenReq { public int Stage, MapID, BianShenType; }

[Message(4189)]
public partial class CSLevelBianShenRes { public ProtoResult Result; }
