using Engine;
using net;

namespace Q9Game;

/// <summary>A window with one gift under a large picture, and the button to buy or claim it. Its template is a <c>GiftWindow</c>.</summary>
public abstract class GiftWindow() : WelfareWindow(null)
{
    [Child] protected PriceTag m_price;
    [Child] private RewardRow m_rewards;
    private ZorText m_textNote, m_textBadge, m_textWorth;
    private SceneObject m_goBadge;
    private Button m_btnBuy;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    protected abstract void OnClickBuyBtn();

    /// <param name="badge">Short text about the discount.</param>
    protected void ShowGift(CSBootyAwardList? rewards, bool isTaken, string note = "", string badge = "")
    {
        m_btnBuy.SceneObject.SetActive(true);
        m_rewards.GlowsFrom = ResDef.ColorQuality.COLOR_ZI;
        m_rewards.ShowRewards(rewards, isTaken);
        (m_textNote.Text, m_textBadge.Text) = (note, badge);
        m_goBadge.SetActive(badge.Length > 0);
        m_textWorth.Text = GoodsCard.WorthLabel(badge);
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, isTaken);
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
        m_price.Sign = "x";
        m_btnBuy.Clicked.Add(OnClickBuyBtn);
    }
}
