/*
 * Decides which entry buttons the home screen has and under which node each is made. Four static
 * arrays list the button classes, and CreateEntries passes each to MainLevelPageBtnBase.CreateAll
 * with a parent and the common button item. The guide task and the official welfare group are
 * created apart from the arrays, as widgets of their own. To add an ordinary button, put its type
 * at the wanted place in one of the arrays.
 */
using Engine;

namespace Q9Game;

/// <summary>The buttons of the home screen, in the order in which they are shown.</summary>
public sealed partial class MainLevelPage
{
    /// <summary>
    /// The entries are plain Type values, so the compiler doesn't check that a class listed here is
    /// really a button that CreateAll can make. The position in the array is the position in the
    /// column.
    /// </summary>
    private static readonly Type[] s_leftButtons =
    [
        typeof(MainLvPageActivityBtn), typeof(MainLvPageFirstChargeBtn), typeof(MainLvPageSecondChargeBtn), typeof(MainLvPageSpringActivityBtn),
        typeof(MainLvPageThreeDayActBtn), typeof(MainLvPageHolidayActBtn), typeof(MainLvPageSevenDayBtn), typeof(MainLevelPageSingleChargeBtn),
        typeof(MainLvImmortalCelebrationBtn), typeof(MainLvPageGreatAdventureBtn), typeof(MainLvPageTimeLimitBootyBtn), typeof(MainLvPageQYSHBtn),
        typeof(MainLvPageZMLBBtn), typeof(MainLvPageFruitsFeastBtn), typeof(MainLvPageZhaoCaiBtn), typeof(MainLvPageConsumeRankBtn),
        typeof(MainLvPageGoodSignBtn), typeof(MainLvPageFireworksBtn), typeof(MainLvPageWheelBtn), typeof(MainLvPageTimeLuckBtn),
        typeof(MainLvPageYongPanBtn), typeof(MainLvPageJinaghuTreasureBtn), typeof(MainLvPageQuShuiLiuShangBtn), typeof(MainLvPageDiamondDiyBtn),
        typeof(MainLvPageChaoZhiLiBaoBtn), typeof(MainLvPagePersonalDiyBtn), typeof(MainLevelPageThemeShopBtn), typeof(MainLvPageFullRiceActBtn),
        typeof(MainLvPageDaLiJiangHuBtn), typeof(MainLvSpecialSaleBuyBtn), typeof(MainLvPageChapterTargetGiftBtn), typeof(MainLvPageLevelTargetGiftBtn),
        typeof(MainLvPageLoseChapterTargetGiftBtn), typeof(MainLvPageNewbieFashionTargetGiftBtn), typeof(MainLvPageGrowthTargetGiftBtn),
        typeof(MainLvPageRankTargetGiftBtn),
    ];

    /// <summary>
    /// The official welfare group shares this column but isn't listed; CreateEntries adds it after
    /// these five.
    /// </summary>
    private static readonly Type[] s_rightButtons =
    [
        typeof(MainLvXiaKeXingBtn), typeof(MainLvPageSignBtn), typeof(MainLvPageSuperMonthCardBtn), typeof(MainLvPageFuLiZhongXinBtn),
        typeof(MainLvPageXianJunBaoKuBtn),
    ];

    /// <summary>
    /// Arrays of one or two types are kept so that these buttons go through the same CreateAll as
    /// the columns.
    /// </summary>
    private static readonly Type[] s_footButtons = [typeof(MainLvPageTravelBtn), typeof(MainLvPagePlayBtn)];
    private static readonly Type[] s_roadButtons = [typeof(MainLvXiaKeRoadBtn)];

    /// <summary>The scrolling columns of buttons at the left and right edge.</summary>
    [Child] private EntryColumn m_tfTopLeftAchorsH2, m_tfTopRightAchorsH2;
    /// <summary>
    /// Both are parents for buttons: the first holds the road button, the second the travel and
    /// play buttons.
    /// </summary>
    private Transform m_itemXiakeRoad, m_tfFootButtons;
    /// <summary>
    /// The first is the item handed to all four CreateAll calls, the second belongs to the guide
    /// task alone.
    /// </summary>
    private SceneObject m_itemComBtn, m_itemGuideTask;

    private void CreateEntries()
    {
        // Buttons of the two columns go under the column's Content, the part that scrolls, and not
        // under the column itself.
        MainLevelPageBtnBase.CreateAll(this, s_leftButtons, m_tfTopLeftAchorsH2.Content, m_itemComBtn);
        MainLevelPageBtnBase.CreateAll(this, s_rightButtons, m_tfTopRightAchorsH2.Content, m_itemComBtn);
        CreateWidget<MainLvPageGuideTaskBtn>(m_itemGuideTask);
        // This has to follow the right column's CreateAll call, since both add to the same Content
        // and the group is meant to come after the listed buttons.
        CreateWidgetByType<MainLvPageOfficialWelfareBtnGroup>(m_tfTopRightAchorsH2.Content);
        MainLevelPageBtnBase.CreateAll(this, s_footButtons, m_tfFootButtons, m_itemComBtn);
        // The road button is made from the common item too; m_itemXiakeRoad only gives it its
        // place.
        MainLevelPageBtnBase.CreateAll(this, s_roadButtons, m_itemXiakeRoad, m_itemComBtn);
    }
}
