namespace ResDef;

/// <summary>Idle income of a rank.</summary>
[Record]
public partial class RoyalBattleBaseConfig
{
    public int RankMin, RankMax;
    [Text(128)] public string Icon;
    public int HangCurrencyType;
    public int HangCurrencyCnt; // amount for each cycle
    public int VictoryBootyID, DefeatBootyID;
}

[Record]
public partial class RoyalBattleDefenceSlotConfig
{
    public uint SlotID, ID;
    public byte SlotType; // `WuGuanUnitType`
    public byte UnlockType; // `WuGuanUnlockType`
    public int UnlockParam; // chapter or number of battles
    public int CurrencyType, CurrencyCnt; // price, where it is bought
}

/// <summary>Positions of the players of these ranks on the board.</summary>
[Record]
public partial class RoyalMainUIConfig
{
    public int RankMin, RankMax;
    [Text(128)] public string Icon;
    public float MainScale;
    public float InfoScale; // nothing reads it
    public int PosX, PosY;
}

/// <summary>Positions of last season's best players, and the models of bots among them.</summary>
[Record]
public partial class RoyalSettlementConfig
{
    public int RankMin, RankMax;
    public float PlayerScale;
    public int PlayerPosX, PlayerPosY;
    public float NpcScale;
    public int NpcPosX, NpcPosY;
}

[Record]
public partial class RoyalSeasonBlessConfig
{
    public uint StarID; // id of the row
    [Text(256)] public string Name;
    public float FightAddRatio; // factor on the fight value
    [Text(128)] public string BottomIcon, UpIcon, TitleIcon, ButtonIcon;
    [Text(128)] public string SeaonWishIcon, SeaonLineIcon; // nothing reads it
}

[Record]
public partial class RoyalBattleParamConfig
{
    public uint FuncID; // `RoyalBattleFuncID`
    public uint FuncParam;
}

/// <summary>Parameters of the mode. Up to 28 they mean the same as in <see cref="WuGuanFuncID"/>, by which shared rules read both tables.</summary>
public enum RoyalBattleFuncID
{
    TodayBattleCnt = 1,
    BuyRoyalCurrencyType = 2,
    BuyRoyalCurrencyCnt = 3,
    MatchRoyalRefreshCnt = 4,
    MatchRoyalRefreshTime = 5,
    RefreshRoyalCurrencyType = 6,
    RefreshRoyalCurrencyCnt = 7,
    TodayModifyRoyalListCnt = 8,
    RoyalSkillRandomCnt = 9, // number of offered skills that can be exchanged
    RoyalRecordSaveTime = 10,
    RoyalChallengeCD = 11,
    RoyalAvgFightValRankCnt = 12,
    InitRankCnt = 13,
    RoyalInBattleFreeTime = 14,
    VerifyRoyalFreeTime = 15,
    BeginRoyalRandomSkillTime = 16, // seconds
    HangRoyalBootyCycleTime = 17,
    HangRoyalMaxTime = 18,
    HangRoaylDrawMinTime = 19,
    SaoDangRoyalMinRank = 20,
    RoyalRobotModelID = 21,
    RoyalLevelID = 22,
    RoyalLevelRailWaveID = 23, // pool of the wave of barriers before a boss
    RoyalTodayCanBuyChallengeCnt = 24,
    RoyalCheatPlayerIsChallenge = 25,
    RoyalRivalFightIsOurPercent = 26,
    RoyalSkipBattleFightPercent = 27,
    RoyalBattleNeedOnRank = 28,
    SpecialWaveSkillID = 29, // skill that everybody gets in the city lord's level
    SpecialWavePlayerRatio = 30,
    SpecialWaveTimeRatio = 31,
    SpecialWaveID = 32, // id of the unit in the city lord's level
    RoyalRobotAvgFightVal = 33,
    ActOpenTimeInWeek = 34,
    ActEndTimeInWeek = 35,
    ChatelainLevelID = 36,
    ActNotOpenTimeInWeek = 37, // seconds between two seasons
    PlayerXRankCanBattle = 38,
    TodayBattleCntItemID = 39,
    BeginRoyalSkillDelayTime = 40, // seconds, in the city lord's level
    AtkLastStageHpRatio = 41,
    AtkDamageBuffID = 42,
    AtkDamageReduceBuffID = 43,
    DefendLastStageHpRatio = 44,
    DefendDamageRatio = 45,
    DefendDamageReduceRatio = 46,
    AheadOfTimeNOBattle = 47,
}
