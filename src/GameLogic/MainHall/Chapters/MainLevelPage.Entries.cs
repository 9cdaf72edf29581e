/*
 * Fills the home screen with its entry buttons. CreateEntries puts the two long lists into the
 * columns at the left and right, and the remaining buttons into the foot bar and a node of their
 * own. When each button is visible is decided by its own class, not here.
 */
using Engine;

namespace Q9Game;

public sealed partial class MainLevelPage
{
    /// <summary>
    /// Class names, separated by spaces and line breaks. The compiler doesn't check them, so
    /// renaming a button class means changing it here too.
    /// </summary>
    private const string c_leftButtons = """
        MainLvPageActivityBtn MainLvPageFirstChargeBtn MainLvPageSecondChargeBtn MainLvPageSpringActivityBtn MainLvPageThreeDayActBtn
        MainLvPageHolidayActBtn MainLvPageSevenDayBtn MainLevelPageSingleChargeBtn MainLvImmortalCelebrationBtn MainLvPageGreatAdventureBtn
        MainLvPageTimeLimitBootyBtn MainLvPageQYSHBtn MainLvPageZMLBBtn MainLvPageFruitsFeastBtn MainLvPageZhaoCaiBtn MainLvPageConsumeRankBtn
        MainLvPageGoodSignBtn MainLvPageFireworksBtn MainLvPageWheelBtn MainLvPageTimeLuckBtn MainLvPageYongPanBtn MainLvPageJinaghuTreasureBtn
        MainLvPageQuShuiLiuShangBtn MainLvPageDiamondDiyBtn MainLvPageChaoZhiLiBaoBtn MainLvPagePersonalDiyBtn MainLevelPageThemeShopBtn
        MainLvPageFullRiceActBtn MainLvPageDaLiJiangHuBtn MainLvSpecialSaleBuyBtn MainLvPageChapterTargetGiftBtn MainLvPageLevelTargetGiftBtn
        MainLvPageLoseChapterTargetGiftBtn MainLvPageNewbieFashionTargetGiftBtn MainLvPageGrowthTargetGiftBtn MainLvPageRankTargetGiftBtn
        """;

    private const string c_rightButtons = "MainLvXiaKeXingBtn MainLvPageSignBtn MainLvPageSuperMonthCardBtn MainLvPageFuLiZhongXinBtn MainLvPageXianJunBaoKuBtn";

    /// <summary>
    /// Buttons go under Content, not under the column itself, because EntryColumn measures Content
    /// to decide whether to scroll.
    /// </summary>
    [Child] private EntryColumn m_tfTopLeftAchorsH2, m_tfTopRightAchorsH2;
    private Transform m_itemXiakeRoad, m_tfFootButtons;
    /// <summary>
    /// m_itemComBtn is the common template of the listed buttons; the guide task has its own node.
    /// </summary>
    private SceneObject m_itemComBtn, m_itemGuideTask;

    private void CreateEntries()
    {
        MainLevelPageBtnBase.CreateAll(this, c_leftButtons, m_tfTopLeftAchorsH2.Content, m_itemComBtn);
        MainLevelPageBtnBase.CreateAll(this, c_rightButtons, m_tfTopRightAchorsH2.Content, m_itemComBtn);
        CreateWidget<MainLvPageGuideTaskBtn>(m_itemGuideTask);
        // Shares the right column with the buttons above, and is created after them.
        CreateWidgetByType<MainLvPageOfficialWelfareBtnGroup>(m_tfTopRightAchorsH2.Content);
        MainLevelPageBtnBase.CreateAll(this, "MainLvPageTravelBtn MainLvPagePlayBtn", m_tfFootButtons, m_itemComBtn);
        MainLevelPageBtnBase.CreateAll(this, "MainLvXiaKeRoadBtn", m_itemXiakeRoad, m_itemComBtn);
    }
}
