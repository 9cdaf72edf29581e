using Engine;
using net;

namespace Q9Game;

/// <summary>A pack on sale: what is in it, its limit and its price.</summary>
public sealed class GiftPackRow : UIWindowWidget
{
    [Child] private RewardRow m_rewards;
    [Child] private PriceTag m_price;
    private ZorText m_textName, m_textLimit, m_textTag;
    private SceneObject m_goTag, m_goRed;
    private Button m_btnBuy;
    private Action? m_buy;

    public PriceTag Price => m_price;

    /// <param name="giftType">1 reads the discount as tenths of a price in a currency, 2 as percent.</param>
    public static string TagOf(int giftType, int discount, int currency) => giftType switch
    {
        1 when discount > 0 && currency > 0 => GoodsCard.DiscountTag(discount),
        2 when discount > 0 => $"{discount}%",
        _ => "",
    };

    /// <param name="tag">A few letters that say how good a bargain it is.</param>
    public void ShowPack(string title, string limit, string tag, CSBootyAwardList rewards, Action buy, bool isSoldOut = false)
    {
        (m_textName.Text, m_textLimit.Text, m_textTag.Text, m_buy) = (title, limit, tag, buy);
        m_goTag.SetActive(tag.Length > 0 && !isSoldOut);
        m_rewards.ShowRewards(rewards);
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, isSoldOut);
    }

    public void ShowRed(bool isRed) => m_goRed.SetActive(isRed);

    protected override void BindMemberProperty() => m_btnBuy.Clicked.Add(() => m_buy?.Invoke());
}
