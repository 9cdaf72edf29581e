/*
 * Sells a chosen number of pass levels, and shows what they bring and cost before the request is
 * sent. The picker holds the number: the slider hands its value to the picker, and RefreshUI, the
 * picker's callback, writes the number back to the slider. Levels are counted from the one at
 * opening, so that the preview and the request agree.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>Sells levels of the pass.</summary>
public sealed class HolidayFestivalZlBuyLvUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    [Child] private CountPicker m_count;
    [Child] private PriceTag m_price;
    private ZorText m_textUpLvTitle, m_textUpLevel;
    private Button m_btnBuy;
    private Slider m_sliderBuyLv;
    private int m_openingLevel;

    private static HolidayActDataMgr Data => HolidayActDataMgr.Instance;

    /// <summary>The level to buy. It doesn't change if the pass levels up while the window is open.</summary>
    private int Target => m_openingLevel + m_count.Count;

    protected override void BindMemberProperty()
    {
        // The slider is set to whole steps in OnCreate, so the cast drops no fraction.
        m_sliderBuyLv.Changed.Add(count => m_count.Choose((int)count));
        // Only the server checks whether the player can pay.
        m_btnBuy.AddSingleClick(() => HolidayActNetMgr.Instance.FestivalZhanLingBuyLevelReq(Target));
    }

    protected override void RegisterEvent() => AddUIEvent(IHolidayActUI_Event.CloseFestivalZlBuyLvUI, Close);

    protected override void OnCreate()
    {
        // Must be set before the picker gets RefreshUI, which reads it through Target.
        m_openingLevel = Data.GetFestivalZlLevel();
        // With a top level of 50, a pass at 47 can buy up to 3. At 50 the difference is 0, and the
        // 1 keeps the range from ending below its start.
        var most = Math.Max(1, Data.MaxLevel - m_openingLevel);
        m_sliderBuyLv.Min = 1;
        m_sliderBuyLv.Max = most;
        m_sliderBuyLv.IsWhole = true;
        m_count.Init(1, most, RefreshUI);
    }

    private void RefreshUI()
    {
        // Set silently, or the change would go back to the picker and start another refresh.
        m_sliderBuyLv.SetSilently(m_count.Count);
        // The opening level is left out and the target is included: from level 5 with a count of
        // 3, these are 6, 7 and 8.
        var levels = Array.FindAll(Data.PassLevels, level => level.Level > m_openingLevel && level.Level <= Target);
        var tracks = Data.HaveBuyFestivalZl() ? Enum.GetValues<FestivalZhanLingLevelAwardType>() : [FestivalZhanLingLevelAwardType.FZLLAT_FREE];
        m_rewards.ShowRewards(HolidayActDataMgr.GetBootyListPreview(levels, tracks));
        // The currency is that of the first level and the amount is the sum of them all, so the
        // levels must share one currency.
        m_price.ShowPrice(Cost.Money(levels.FirstOrDefault()?.BuyLevelCurrencyType ?? 0, levels.Sum(static level => level.BuyLevelCurrencyNum)));
        m_textUpLvTitle.Text = G.R(TextDefine.ID_LABEL_HOLIDAY_PASS_LEVEL_BRINGS, Target);
        m_textUpLevel.Text = G.R(TextDefine.ID_LABEL_HOLIDAY_PASS_BUY_LEVELS, m_count.Count, Target);
    }
}
