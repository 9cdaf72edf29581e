namespace ResDef;

/// <summary>Idle income of a rank.</summary>
[Record]
public partial class WuGuanBaseConfig
{
    public int RankMin, RankMax;
    [Text(128)] public string Icon;
    public int HangCurrencyType;
    public int HangCurrencyCnt; // amount for each cycle
    public int VictoryBootyID, DefeatBootyID;
}

[Record]
public partial class WuGuanDefenceSlotConfig
{
    public uint SlotID, ID;
    public byte SlotType; // `WuGuanUnitType`
    public byte UnlockType; // `WuGuanUnlockType`
    public int UnlockParam; // chapter or number of battles
    public int CurrencyType, CurrencyCnt; // price, where it is bought
}

/// <summary>Positions of the players of these ranks on the board.</summary>
[Record]
public partial class WuGuanMainUIConfig
{
    public int RankMin, RankMax;
    [Text(128)] public string Icon;
    public float MainScale;
    public float InfoScale; // nothing reads it
    public int PosX, PosY;
}

/// <summary>Positions of last season's best players, and the models of bots among them.</summary>
[Record]
public partial class WuGuanSettlementConfig
{
    public int RankMin, RankMax;
    public float PlayerScale;
    public int PlayerPosX, PlayerPosY;
    public float NpcScale;
    public int NpcPosX, NpcPosY;
}

[Record]
public partial class WuGuanParamConfig
{
    public uint FuncID; // `WuGuanFuncID`
    public uint FuncParam;
}

/// <summary>
/// Parameters of the mode. Rules that both modes share read the other's table by these numbers, too: a new one needs a number that
/// <see cref="RoyalBattleFuncID"/> doesn't have.
/// </summary>
public enum WuGuanFuncID
{
    TodayWuGuanBattleCnt = 1,
    BuyBattleCurrencyType = 2,
    BuyBattleCurrencyCnt = 3,
    MatchRefreshCnt = 4,
    MatchRefreshTime = 5, // seconds
    RefreshCurrencyType = 6,
    RefreshCurrencyCnt = 7,
    TodayModifyBattleListCnt = 8,
    SkillRandomCnt = 9, // number of offered skills that can be exchanged
    RecordSaveTime = 10,
    ChallengeCD = 11,
    AvgFightValRankCnt = 12,
    InitWuGuanRankCnt = 13,
    InBattleFreeTime = 14,
    VerifyBattleFreeTime = 15,
    BeginBattleRandomSkillTime = 16, // seconds
    HangBootyCycleTime = 17, // seconds
    HangMaxTime = 18, // seconds
    HangDrawMinTime = 19, // seconds
    SaoDangMinRank = 20,
    RobotModelID = 21,
    WuGuanLevelID = 22,
    WuGuanLevelRailWaveID = 23, // pool of the wave of barriers before a boss
    TodayCanBuyChallengeCnt = 24,
    CheatPlayerIsChallenge = 25,
    RivalFightIsOurPercent = 26,
    SkipBattleFightPercent = 27,
    BattleNeedOnTheWuGuanRank = 28,
}
