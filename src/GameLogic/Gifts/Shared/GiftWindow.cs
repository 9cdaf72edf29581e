using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A window with one gift under a large picture, and the button to buy or claim it. Its template is a <c>GiftWindow</c>.</summary>
public abstract class GiftWindow() : WelfareWindow(activity: null)
{
    [Child] protected PriceTag m_price;
    [Child] private RewardRow m_rewards;
    private ZorText m_textNote, m_textBadge, m_textWorth;
    private SceneObject m_goBadge;
    private Button m_btnBuy;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    protected abstract void OnClickBuyBtn();

    protected void ShowGift(CSBootyAwardList? rewards, bool isTaken, string note = "", BargainTag? badge = null)
    {
        m_btnBuy.SceneObject.SetActive(true);
        m_rewards.GlowsFrom = ColorQuality.COLOR_ZI;
        m_rewards.ShowRewards(rewards, isTaken);
        m_textNote.Text = note;
        m_textBadge.Text = badge?.Text ?? "";
        m_goBadge.SetActive(badge is not null);
        m_textWorth.Text = badge?.Word ?? "";
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, isTaken);
    }

    /// <summary>Shows a pack that is for sale.</summary>
    /// <param name="goodsId">Shop id of the goods if they cost real money; 0 if they cost <paramref name="price"/>.</param>
    protected void ShowOffer(CSBootyAwardList? goods, uint goodsId, Cost price, BargainTag badge)
    {
        ShowGift(goods, isTaken: false, badge: badge);
        Offers.ShowPrice(m_price, goodsId, price);
    }

    /// <summary>Hides rewards and button until the shop's catalogue has the goods.</summary>
    protected void HideGift()
    {
        ShowGift(null, isTaken: false);
        m_btnBuy.SceneObject.SetActive(false);
    }

    protected UIEffectGo? ShowEffect(uint effect, Transform place) => CreateUIEffect(effect, place, place.Get<UIEffectSortingLayer>());

    protected override void BindMemberProperty()
    {
        m_price.Sign = "x"; // as in "x80"
        m_btnBuy.AddSingleClick(OnClickBuyBtn);
    }
}
