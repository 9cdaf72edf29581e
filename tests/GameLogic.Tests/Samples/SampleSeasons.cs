/*
 * Tells which windows need a festival, so that SampleGame.Show can move the session to the right
 * season before it opens them. FindFestival searches the lists for the window's type, and a window
 * found in none of them opens without a change of season.
 */
using Q9Game;
using ResDef;
using static ResDef.ActivityType;

namespace GameLogic.Tests.UI;

/// <summary>Windows that have content only in some seasons, by one of their festivals.</summary>
public static class SampleSeasons
{
    /// <summary>
    /// List a window under one festival only: with two, the answer would depend on the order in
    /// which the dictionary is read. FindFestival casts the key to a nullable type before
    /// FirstOrDefault, so a missing window gives null and not the enum's zero value.
    /// </summary>
    private static readonly Dictionary<ActivityType, Type[]> s_windows = new()
    {
        [ACTIVITY_TYPE_THREE_DAY_ACT] =
        [
            typeof(ThreeDayActUI), typeof(FireworksGetGoodsUI), typeof(FireworksUI), typeof(DaLiJiangHuUI), typeof(DaLiJiangHuScoreInfoUI),
            typeof(MysticalTreasureMainUI), typeof(ConsumptionRankUI), typeof(MiniGameActivityUI),
        ],
        [ACTIVITY_TYPE_FEST_CUMU_CHARGE] =
        [
            typeof(HolidayFestivalZlBuyUI), typeof(HolidayFestivalZlBuyLvUI), typeof(HolidayActUI), typeof(RedBagSendUI), typeof(RedBagOpenUI),
            typeof(ZhaoCaiUI), typeof(ThemeShopMainUI), typeof(ChaoZhiLiBaoUI), typeof(DiamondDiyUI), typeof(DiySelectUI),
        ],
        [ACTIVITY_TYPE_XIANJIE_ACT] =
        [
            typeof(SevenSignRetroActiveUI), typeof(ImmortalCelebrationMainUI), typeof(QYSHIndividualContributionUI), typeof(QYSHMainUI),
            typeof(QYSHCumulativeRechargeUI), typeof(YongPanUI), typeof(SingleChargeUI), typeof(FullRiceActUI),
        ],
        [ACTIVITY_TYPE_XINCHUN_WISH] =
        [
            typeof(SpringActivityUI), typeof(SpringWishBuyBoxUI), typeof(SpringWishChooseUI), typeof(ZMLBMainUI), typeof(ZMLBDiySelectUI),
            typeof(ZMLBGiftBuyNumUI), typeof(QuShuiLiuShangUI), typeof(DiyTreasurySelectUI), typeof(DiyTreasuryUI), typeof(GreatAdventureRoundUI),
            typeof(GreatAdventureUI),
        ],
    };

    /// <summary>Returns the festival that the window needs, or null if it works in all seasons.</summary>
    public static ActivityType? FindFestival(Type window) =>
        s_windows.Where(season => season.Value.Contains(window)).Select(static season => (ActivityType?)season.Key).FirstOrDefault();
}
