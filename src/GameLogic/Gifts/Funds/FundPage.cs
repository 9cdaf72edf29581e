/*
 * Turns the steps of a fund into tiers, and sells the fund with a single button. A derived page
 * supplies the title of a step, the request that claims it and the event for the red dot. All
 * state is read from the Fund on each refresh, so the page keeps no copy that could go stale.
 */
using Engine;

namespace Q9Game;

/// <summary>Sells a fund, and lists the rewards of its steps.</summary>
/// <param name="step">Title of a step, with its number as the argument.</param>
public abstract class FundPage(Fund fund, TextDefine step) : TierPage(activity: null)
{
    [Child] private PriceTag m_price;
    private ZorText m_textRatio;
    private Button m_btnBuy;

    /// <summary>Text on the banner.</summary>
    protected virtual string Line => G.R(TextDefine.ID_LABEL_WELFARE_FUND_LINE, fund.Param.ReceiveDiamonCnt, fund.Param.AllDiamonCnt);

    /// <summary>
    /// Sorted by step here, because Fund keeps the steps in the order in which they were sent.
    /// </summary>
    protected override IEnumerable<Tier> Tiers => fund.Steps.OrderBy(static entry => entry.Step).Select(entry =>
        new Tier(G.R(step, entry.Step), entry.Rewards, Tier.StateOf(fund.StateOf(entry.Step)), () =>
        {
            // The claim is sent only if the room check passes.
            if (Offers.CheckRoom())
                Claim(entry.Step);
        })
        {
            // With day 3 reached, the step of day 7 gets the progress (3, 7). Before the purchase
            // there is none, as no step can be worked towards yet.
            Progress = fund.IsBought ? (fund.Reached, entry.Step) : null,
            IsCurrent = entry.Step == fund.Reached,
            WaitingText = fund.IsBought ? TextDefine.ID_LABEL_ACHIEVE_UNDONE : TextDefine.ID_BTN_FUND_FIRST,
            WaitingAction = () =>
            {
                // A step without rewards has nothing to show, so the click does nothing.
                if (entry.Rewards.FirstAward() is { } first)
                    EquipItem.ClickItemFunc(null, first);
            },
        });

    public override void OnPageShowed(int oldShowType, int newShowType)
    {
        Refresh();
        // Must come before OnSeen: Fund.IsRed reads this mark, so listeners would otherwise still
        // find the fund unseen.
        ActivitySeen.MarkViewed(fund.Activity);
        OnSeen();
    }

    protected abstract void Claim(int step);

    /// <summary>Raises the event that refreshes the fund's red dot.</summary>
    protected abstract void OnSeen();

    protected override void BindMemberProperty() => m_btnBuy.AddSingleClick(() =>
    {
        // Checked on each click, so that a fund already bought isn't charged again.
        if (!fund.IsBought && ShopDataMgr.Instance.CheckCanClick())
            Offers.Charge((uint)fund.Param.GoodsID);
    });

    protected override void Refresh()
    {
        base.Refresh();
        m_banner.Line = Line;
        m_textRatio.Text = G.R(TextDefine.ID_LABEL_WELFARE_PERCENT_BACK, fund.Param.ReturnRatio);
        m_price.ShowPrice(fund.IsBought ? G.R(TextDefine.ID_LABEL_TARGET_GIFT_HAS_BUY) : Offers.PriceText(fund.Param.GoodsID));
        UISpriteHelper.Instance.SetGray(m_btnBuy.SceneObject, fund.IsBought);
    }
}
