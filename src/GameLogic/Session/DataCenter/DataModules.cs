using System.Reflection;

namespace Q9Game;

/// <summary>The features' parts that the data centre calls, by name and in its order. One that isn't written yet is passed over.</summary>
public static class DataModules
{
    public const string Names = """
        LanguageNetMgr ShopDataMgr MenPaiDataMgr WelfareNetMgr QunYingDataMgr QunYingNetMgr TeamSys LuckWheelNetMgr FuncOpenMgr
        SelectChapterDataMgr HeadNetMgr XiaKeXingNetMgr PrivilegeDataMgr PingLunActNetMgr BindAccountActNetMgr FBActNetMgr FBActDataMgr
        SummonNetMgr MailDataMgr SpiritNetMgr FireworksNetMgr DanYaoNetMgr DaLiJiangHuNetMgr WingNetMgr PvpNetMsgMgr FaBaoNetMgr
        ZhaoCaiActNetMgr PlayerRankNetMgr XianJunBaoKuNetMgr BianShenNetMgr XiaKeRoadDataMgr HolidayActNetMgr SpringActivityNetMgr
        MysticalTreasureNetMgr ImmortalCelebrationNetMgr ImmortalCelebrationDataMgr XianYuHuiKuiNetMgr BeginnerGuideNetMgr YongPanNetMgr
        TimeLuckNetMgr SuperMonthCardNetMgr CommunityNetMgr ShareNetMgr WechatInviteNetMgr AdPlatformNetMgr MobileBindAwardNetMgr
        WXSubscribeNetMgr RefineSoulDataMgr RefineSoulNetMgr ChongWuDataMgr SkillMapDataMgr SkillMapNetMgr XiaKeRoadNetMgr
        EndlessDataMgr ExperiencHellDataMgr ExperiencHellNetMgr MainActivityDataMgr AchieveInfoMgr ThemeShopNetMgr OfficialWelfareNetMgr SVIPNetMgr StoreCommentNetMgr
        WuGuanNetMgr MysticalGrottoNetMgr FaBaoNewNetMgr GreatAdventureNetMgr QYSHDataMgr QYSHNetMgr QuShuiLiuShangNetMgr ZMLBDataMgr
        ZMLBNetMgr JiangHuThiefDataMgr JiangHuThiefNetMgr TimeLimitBootyNetMgr ShenJiNetMgr ZhenFaNetMgr GodTreeNetMgr XDXDDataMgr
        XDXDNetMgr ThreeDayNetMgr RedBagNetMgr TeamCardNetMgr FruitsFeastNetMgr FuLiZhongXinNetMgr ChannelMiniGameNetMgr
        ChaoZhiLiBaoNetMgr JiangHuNetMgr MiniGameActivityNetMgr MenKeDataMgr StarMapNetMgr RoyalBattleNetMgr ZaiXianQiQianNetMgr
        BountyNetMgr JiangHuBossDataMgr JiangHuBossNetMgr JiangHuAnswerDataMgr JiangHuAnswerNetMgr JiangHuTaskDataMgr JiangHuTaskNetMgr
        JiangHuFireworkDataMgr JiangHuFireworkNetMgr ElementTowerNetMgr DouYinNetMgr BZMJDataMgr BZMJNetMgr BrannMgr GameClubNetMgr
        AdDataMgr ShareDataMgr MobileBindAwardDataMgr WeChatGroupBuyNetMgr
        """;

    /// <summary>Those that ask the server for their data when a role has logged in.</summary>
    public const string AskAtLogin = "FriendMgr MailDataMgr WelfareDataMgr HeadDataMgr ShopDataMgr FuncOpenMgr FireworksDataMgr MenPaiDataMgr";

    /// <summary>The singletons of these names that are a <typeparamref name="T"/>.</summary>
    public static IEnumerable<T> Find<T>(string names)
    {
        const BindingFlags inherited = BindingFlags.Public | BindingFlags.Static | BindingFlags.FlattenHierarchy;
        foreach (var name in names.Split([' ', '\r', '\n'], StringSplitOptions.RemoveEmptyEntries))
        {
            var type = typeof(DataModules).Assembly.GetType($"{typeof(DataModules).Namespace}.{name}");
            if (typeof(T).IsAssignableFrom(type)) yield return (T)type!.GetProperty("Instance", inherited)!.GetValue(null)!;
        }
    }
}

/// <summary>Asks the server for what a feature must know of the player who has just logged in.</summary>
public interface ILoginData
{
    void OnLoginData();
}
