/*
 * Shows the pass level, the experience and a row for each level, and leads to buying the pass,
 * buying levels or claiming everything. RefreshUI redraws all this from HolidayActDataMgr.
 * Scrolling happens in OnPageShowed alone, so a refresh by an event doesn't ask the list to move.
 */
using Engine;

namespace Q9Game;

/// <summary>The holiday's pass: its levels, each with a free reward and one for those who have bought it.</summary>
public sealed class HolidayFestivalZlUI : GrowthPage
{
    /// <summary>
    /// Scroll distance from one row to the next, and how many rows fit in the view.
    /// </summary>
    private const float c_rowStep = 140, c_rowsInView = 4.3f;

    [Child] private RowList<HolidayFestivalZlUIItemGroup> m_list;
    [Child("m_sliderExp/text")] private ZorText m_textProgress;
    private ZorText m_textLv, m_textBuy;
    private Slider m_sliderExp;
    private Button m_btnBuyLv, m_btnGetAll, m_btnBuy;

    protected override int[] Events => [IHolidayActUI_Event.OnFestivalZlDataChange];

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        // The list needs its rows before it can scroll to one of them.
        RefreshUI();
        // Aims at the first row with something to claim, or else at the row of the current level,
        // whose index is one less.
        var first = Data.GetFirstCanGetIndex() is >= 0 and var index ? index : Data.GetFestivalZlLevel() - 1;
        // Stops where the last row is in view: with 30 levels the furthest position is 25.7 rows,
        // or 3598. With 3 levels the limit is negative, and the outer Max makes it 0.
        m_list.ScrollTo(Math.Max(0, Math.Min(first, Data.PassLevels.Length - c_rowsInView)) * c_rowStep);
    }

    protected override void BindMemberProperty()
    {
        Touchable.MakeButton(m_textLv.SceneObject).Clicked.Add(static () => CommonRuleUI.Open(TextDefine.ID_LABEL_HOLIDAY_PASS_RULE));
        m_btnBuyLv.Clicked.Add(static () => GameEvent.Get<IHolidayActUI>().ShowFestivalZlBuyLvUI());
        m_btnBuy.Clicked.Add(static () => GameEvent.Get<IHolidayActUI>().ShowFestivalZlBuyUI());
        m_btnGetAll.Clicked.Add(HolidayActNetMgr.Instance.ReqZlGetAllAward);
    }

    protected override void RefreshUI()
    {
        var (exp, need) = (Data.GetFestivalZlExp(), Data.GetFestivalZlNeedExp());
        m_textLv.Text = G.R(TextDefine.ID_LABEL_COMM_LV_EN, Data.GetFestivalZlLevel());
        // The need is 0 when the current level isn't in the table or asks for no experience. Then
        // the text for the top level and a full bar are shown, which also avoids dividing by 0.
        // With 30 of 120, the bar stands at 0.25.
        m_textProgress.Text = exp < need ? G.R(TextDefine.ID_LABEL_XIAKEXING_PROGRESS, exp, need) : G.R(TextDefine.ID_LABEL_XIAKEXING_MAX_LV);
        m_sliderExp.Value = exp < need ? (float)exp / need : 1;
        m_btnGetAll.Enable(Data.IsShowFestivalZlRed());
        // The button still works after the purchase, as its window lists the rewards, too.
        m_textBuy.Text = G.R(Data.HaveBuyFestivalZl() ? TextDefine.ID_BTN_HOLIDAY_PASS_REWARDS : TextDefine.ID_BTN_HOLIDAY_BUY_PASS);
        // The red sprite marks the next thing to do: buying the pass first, and claiming once it
        // is bought.
        UICommonCfg.SetSprite(m_btnBuy.Get<Image>(), Data.HaveBuyFestivalZl() ? "common_btn_big_green" : "btn_red");
        UICommonCfg.SetSprite(m_btnGetAll.Get<Image>(), Data.HaveBuyFestivalZl() ? "btn_red" : "common_btn_big_yellow");
        m_list.SetItems(Data.PassLevels, static (row, level) => row.Init(level));
    }
}
