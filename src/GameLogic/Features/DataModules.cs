/*
 * Holds two separate lists of feature singletons: those that DataCenterSys calls as modules, and
 * those that request data after login. Membership in one doesn't imply the other. ShopDataMgr,
 * MenPaiDataMgr, FuncOpenMgr, MailDataMgr, JiangHuNetMgr and BountyNetMgr stand in both, while
 * FriendMgr, WelfareDataMgr, HeadDataMgr, FireworksDataMgr and ChatSys stand only in the login
 * list and are registered as systems by GameApp. A new feature is therefore added to each list
 * whose interface it implements and whose calls it needs.
 */
namespace Q9Game;

/// <summary>The features' modules, in the order in which <see cref="DataCenterSys"/> calls them.</summary>
public static class DataModules
{
    /// <summary>
    /// Each read builds a new array and touches every Instance in it, so a caller that loops often
    /// should keep the result. The elements are the shared singletons, so two reads give different
    /// arrays with the same modules. The position of an entry is its turn: LevelNetMsgMgr comes
    /// first, and where a feature has two modules their order differs, as with QunYing, whose
    /// DataMgr precedes its NetMgr, and FBAct, where it is the other way round. Keep such pairs as
    /// they stand when adding or sorting entries, since sorting by name would change the order of
    /// the calls.
    /// </summary>
    public static IDataCenterModule[] All =>
    [
        LevelNetMsgMgr.Instance,
        LanguageNetMgr.Instance, ShopDataMgr.Instance, MenPaiDataMgr.Instance, WelfareNetMgr.Instance, QunYingDataMgr.Instance, QunYingNetMgr.Instance,
        TeamSys.Instance, LuckWheelNetMgr.Instance, FuncOpenMgr.Instance, SelectChapterDataMgr.Instance, HeadNetMgr.Instance, XiaKeXingNetMgr.Instance,
        PrivilegeDataMgr.Instance, PingLunActNetMgr.Instance, BindAccountActNetMgr.Instance, FBActNetMgr.Instance, FBActDataMgr.Instance,
        SummonNetMgr.Instance, MailDataMgr.Instance, SpiritNetMgr.Instance, FireworksNetMgr.Instance, DanYaoNetMgr.Instance, DaLiJiangHuNetMgr.Instance,
        WingNetMgr.Instance, PvpNetMsgMgr.Instance, FaBaoNetMgr.Instance, ZhaoCaiActNetMgr.Instance, PlayerRankNetMgr.Instance, XianJunBaoKuNetMgr.Instance,
        BianShenNetMgr.Instance, XiaKeRoadDataMgr.Instance, HolidayActNetMgr.Instance, SpringActivityNetMgr.Instance, MysticalTreasureNetMgr.Instance,
        ImmortalCelebrationNetMgr.Instance, ImmortalCelebrationDataMgr.Instance, XianYuHuiKuiNetMgr.Instance, BeginnerGuideNetMgr.Instance,
        YongPanDataMgr.Instance, YongPanNetMgr.Instance, TimeLuckNetMgr.Instance, SuperMonthCardNetMgr.Instance, CommunityNetMgr.Instance,
        ShareNetMgr.Instance, WechatInviteNetMgr.Instance, AdPlatformNetMgr.Instance, MobileBindAwardNetMgr.Instance, WXSubscribeNetMgr.Instance,
        RefineSoulDataMgr.Instance, RefineSoulNetMgr.Instance, ChongWuDataMgr.Instance, SkillMapDataMgr.Instance, SkillMapNetMgr.Instance,
        EndlessDataMgr.Instance, ExperiencHellDataMgr.Instance, ExperiencHellNetMgr.Instance, MainActivityDataMgr.Instance, AchieveInfoMgr.Instance,
        ThemeShopNetMgr.Instance, OfficialWelfareNetMgr.Instance, SVIPNetMgr.Instance, StoreCommentNetMgr.Instance, WuGuanNetMgr.Instance,
        MysticalGrottoNetMgr.Instance, FaBaoNewNetMgr.Instance, GreatAdventureNetMgr.Instance, QYSHDataMgr.Instance, QYSHNetMgr.Instance,
        QuShuiLiuShangNetMgr.Instance, ZMLBDataMgr.Instance, ZMLBNetMgr.Instance, JiangHuThiefDataMgr.Instance, JiangHuThiefNetMgr.Instance,
        TimeLimitBootyNetMgr.Instance, ShenJiNetMgr.Instance, ZhenFaNetMgr.Instance, GodTreeNetMgr.Instance, XDXDDataMgr.Instance, XDXDNetMgr.Instance,
        ThreeDayNetMgr.Instance, RedBagNetMgr.Instance, TeamCardNetMgr.Instance, FruitsFeastNetMgr.Instance, FuLiZhongXinNetMgr.Instance,
        ChannelMiniGameNetMgr.Instance, ChaoZhiLiBaoNetMgr.Instance, JiangHuNetMgr.Instance, MiniGameActivityNetMgr.Instance, MenKeDataMgr.Instance,
        StarMapNetMgr.Instance, RoyalBattleNetMgr.Instance, ZaiXianQiQianNetMgr.Instance, BountyNetMgr.Instance, JiangHuBossDataMgr.Instance,
        JiangHuBossNetMgr.Instance, JiangHuAnswerDataMgr.Instance, JiangHuAnswerNetMgr.Instance, JiangHuTaskDataMgr.Instance, JiangHuTaskNetMgr.Instance,
        JiangHuFireworkDataMgr.Instance, JiangHuFireworkNetMgr.Instance, ElementTowerNetMgr.Instance, DouYinNetMgr.Instance, BZMJDataMgr.Instance,
        BZMJNetMgr.Instance, BrannMgr.Instance, GameClubNetMgr.Instance, AdDataMgr.Instance, ShareDataMgr.Instance, MobileBindAwardDataMgr.Instance,
        WeChatGroupBuyNetMgr.Instance,
    ];

    /// <summary>Modules that request their data from the server when a role has logged in.</summary>
    public static ILoginData[] LoginModules =>
    [
        FriendMgr.Instance, WelfareDataMgr.Instance, HeadDataMgr.Instance, ShopDataMgr.Instance, FuncOpenMgr.Instance,
        FireworksDataMgr.Instance, MenPaiDataMgr.Instance, JiangHuNetMgr.Instance, BountyNetMgr.Instance, ChatSys.Instance,
        MailDataMgr.Instance,
    ];
}
