namespace Q9Game;

/// <summary>
/// Targets of a jump. Tables refer to them by number, with up to two parameters: "1: the tab" says what the first one means.
/// A gated target opens only once its function is unlocked; before, the player is told what unlocks it.
/// </summary>
public enum UiWindowIdEnum : uint
{
    /// <summary>The world boss.</summary>
    WordBossMainUI = 1001,

    /// <summary>The endless challenge.</summary>
    XiangYangMainUI = 1002,

    /// <summary>The collection of hero cards; 1: its page.</summary>
    QunYinLuUI = 1003,

    /// <summary>The sect in the main window.</summary>
    MenPaiPage = 1004,

    /// <summary>The forge; 1: its tab.</summary>
    EquipForgeUI = 1005,

    /// <summary>Martial arts in the main window; 1: the tab.</summary>
    WuXuePage = 1006,

    /// <summary>Mounts; 1: the tab.</summary>
    HorseMainUI = 1007,
    FashionUI = 1008,

    /// <summary>Refining souls; 1: the kind.</summary>
    HuntUI = 1009,

    /// <summary>Refining souls, with the second kind unless 1 says another.</summary>
    HuntDanYaoPage = 1010,

    /// <summary>Pets; 1: the tab.</summary>
    PetUI = 1011,

    /// <summary>Wings; 1: the tab.</summary>
    WingMainUI = 1012,
    FaBaoUI = 1013,
    MiJingMainUI = 1014,
    XiaLvMainUI = 1015,
    CustomBossMainUI = 1016,

    /// <summary>The chapters in the main window.</summary>
    BattleMainSimple = 1017,

    /// <summary>The tour, which collects idle rewards.</summary>
    SaoDangUI = 1018,

    /// <inheritdoc cref="SaoDangUI"/>
    HuntExpUI = 1019,

    /// <summary>The elite chapters in the main window.</summary>
    BattleMainDiff = 1020,

    /// <summary>Hell levels; gated.</summary>
    ExperienceHell = 1021,

    /// <summary>The martial hall; gated.</summary>
    WuGuanMain = 1022,

    /// <summary>The grotto; gated.</summary>
    MysticalGrotto = 1023,

    /// <summary>The tree; gated.</summary>
    GodTree = 1024,

    /// <summary>Magic treasures; 1: the tab.</summary>
    FaBaoNewMainUI = 1025,

    /// <summary>Divine machines; 1: the tab.</summary>
    ShenJiMainUI = 1026,

    /// <summary>Transformations; 1: the tab.</summary>
    BianShenUI = 1027,

    /// <summary>The choice of formations; 1: the page for enhancing the last formation, which opens too.</summary>
    ZhenFaEnhanceUI = 1028,

    /// <summary>The star map; gated; 1: which, 2: its tab.</summary>
    StarMapUI = 1029,

    /// <inheritdoc cref="BattleMainSimple"/>
    MainLevelPage = 1030,

    /// <summary>The royal battle; gated.</summary>
    RoyalBattleMainUI = 1031,

    /// <summary>Retainers; 1: another page than the first.</summary>
    MenKeMainUI = 1032,

    /// <summary>The play hub in the main window; 1: the tab.</summary>
    PlayActPage = 1033,

    /// <summary>The JiangHu in the main window.</summary>
    JiangHuPage = 1034,

    /// <summary>The immortal path; gated.</summary>
    XDXDMainUI = 1035,

    /// <summary>The boss of the JiangHu; gated.</summary>
    JiangHuBossPage = 1036,

    /// <summary>The quiz of the JiangHu; gated.</summary>
    JiangHuAnswerUI = 1037,

    /// <summary>Bounties; gated.</summary>
    BountyMainUI = 1038,

    /// <summary>The element towers; gated.</summary>
    ElementTowerUI = 1039,

    /// <summary>The shop of the JiangHu; gated.</summary>
    JiangHuShopUI = 1040,

    /// <summary>The shop in the main window.</summary>
    ShowPage = 2001,
    ShopUI = 2002,
    SignInUI = 2003,
    WelfareUI = 2004,
    SevenDayHappyUI = 2005,
    SuperMonthCardUI = 2006,

    /// <summary>The hero and his gear in the main window.</summary>
    EquipPage = 2007,

    /// <summary>Spirit beasts; gated.</summary>
    SummonUI = 2008,
}
