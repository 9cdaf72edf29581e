/*
 * Shows the wish gift that the data manager names as current and lets the player buy it. Refresh
 * fills the window when it is created and again on each data change event. A click reads the
 * current gift again, runs three checks in turn and sends the request only if they all pass. The
 * window then closes without waiting for a reply.
 */
using Engine;

namespace Q9Game;

/// <summary>Sells the gift that is unlocked by a number of login days.</summary>
public sealed class SpringWishBuyBoxUI : UIWindow
{
    [Child] private RewardRow m_rewards;
    [Child] private PriceTag m_price;
    private ZorText m_textDesc;
    private Button m_btnBuy;
    private SceneObject m_goTaken;

    private static SpringActivityDataMgr Data => SpringActivityDataMgr.Instance;

    public override ModalType GetModalType() => ModalType.NormalType;

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(OnClickBuyBtn);

    protected override void RegisterEvent() => AddUIEvent(ISpringActivityUI_Event.SpringActivityDataChange, Refresh);

    protected override void OnCreate() => Refresh();

    private void Refresh()
    {
        // Without a current gift the window keeps what it last showed.
        if (Data.GetCurWishGiftCfg() is not { } gift)
            return;

        m_textDesc.Text = G.R(TextDefine.ID_LABEL_SPRING_GIFT_DESC, gift.Day);
        m_rewards.ShowRewards(gift.BootyAwardList.Awards());
        m_price.ShowPrice(Cost.Money(gift.CurrencyType, gift.CurrencyCnt));
        // The button and the taken mark depend on the same condition, so exactly one of them is
        // active.
        m_btnBuy.SceneObject.SetActive(!Data.HasBoughtAllGifts());
        m_goTaken.SetActive(Data.HasBoughtAllGifts());
    }

    private void OnClickBuyBtn()
    {
        if (Data.GetCurWishGiftCfg() is not { } gift)
            return;

        // The day itself counts: a gift for day 5 is refused at 4 login days and passes at 5.
        if (!Offers.Check(Data.WishData.LoginDay >= gift.Day, TextDefine.ID_LABEL_SPRING_ACTIVITY_NOT_ENOUGH_LOGIN_DAY))
            return;

        if (!Offers.Check(!Data.CheckHasBuyCumuDay(gift.Day), TextDefine.ID_LABEL_SPRING_ACTIVITY_HAS_BUY))
            return;

        if (!Cost.Money(gift.CurrencyType, gift.CurrencyCnt).Check())
            return;

        // The gift is identified to the server by its day, not by an index or id.
        SpringActivityNetMgr.Instance.SpringWisGiftBuyReq(gift.Day);
        Close();
    }
}
