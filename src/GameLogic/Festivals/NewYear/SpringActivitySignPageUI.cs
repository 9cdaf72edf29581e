/*
 * Shows the week card's days and its price, and lets the player buy the card or claim a day.
 * Creation requests the configuration, and each stored message then brings a refresh. The shop's
 * event is needed as well, because the price comes from the shop and can arrive later than the
 * days.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The week card, which gives a reward on each of seven days.</summary>
public sealed class SpringActivitySignPageUI : GrowthPage
{
    [Child] private SignDays m_days;
    private ZorText m_textCurDay, m_textBuy;
    private Button m_btnBuy;
    private SceneObject m_goBought;

    protected override int[] Events => [ISpringActivityUI_Event.SpringActivityDataChange, IShopLogicEvent_Event.OnShopDataChange];

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(static () =>
    {
        // The purchase starts only when this check passes, so it doesn't depend on the button
        // being gray.
        if (Offers.Check(!Data.CheckHasBuySignCard(), TextDefine.ID_LABEL_TARGET_GIFT_HAS_BUY))
            Offers.Charge(Data.SignActGoodId);
    });

    protected override void OnCreate() => SpringActivityNetMgr.Instance.XinChunFestivalSignActCfgReq();

    protected override void RefreshUI()
    {
        m_days.ShowDays(Data.FestivalSignActCfgList.Select(DayOf), lastShowAll: false);
        // The current day is shown to owners of the card only.
        m_textCurDay.SceneObject.SetActive(Data.CheckHasBuySignCard());
        m_textCurDay.Text = G.R(TextDefine.ID_LABEL_SPRING_ACTIVITY_SIGN_CUR_DAY, Data.WeekCard.NowDay);
        m_textBuy.Text = Offers.PriceText(Data.SignActGoodId);
        m_btnBuy.SetGray(Data.CheckHasBuySignCard());
        m_goBought.SetActive(Data.CheckHasBuySignCard());
    }

    /// <summary>
    /// A day that the player's card doesn't list has the state CANNOT, so it appears neither done
    /// nor claimable. Only the state CAN gives it an action, which claims that same day.
    /// </summary>
    private static SignDay DayOf(CSXinChunWeekCardCfgEntry day)
    {
        var state = Data.GetFestivalSignStateByDay(day.Days);
        return new(day.Days, day.BootyAwardList, state == SignInStateType.SIGNIN_STATE_DONE,
            state == SignInStateType.SIGNIN_STATE_CAN ? () => SpringActivityNetMgr.Instance.SendFestivalSignActSignReq(day.Days) : null);
    }
}
