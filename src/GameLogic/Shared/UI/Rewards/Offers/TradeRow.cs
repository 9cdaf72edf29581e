using Engine;

namespace Q9Game;

/// <summary>The row of a <see cref="Trade"/>: the items to collect, and the first reward.</summary>
public sealed class TradeRow : UIWindowWidget
{
    [Child] private CostRow m_needs;
    [Child] private RewardSlot m_reward;
    private ZorText m_textLeft;
    private Button m_btnExchange;
    private Trade? m_trade;
    private Action<Trade>? m_exchange;

    /// <summary>Lists used-up trades last.</summary>
    /// <param name="listsRewards">Whether a touch on the reward lists all rewards, instead of describing the first.</param>
    public static void Fill(RowList<TradeRow> list, IEnumerable<Trade> trades, Action<Trade> exchange, bool listsRewards = false) => list.SetItems(
        trades.OrderBy(static trade => (trade.Left <= 0, trade.Key)), (row, trade) => row.ShowTrade(trade, exchange, listsRewards));

    /// <remarks>What is missing needs no message: the row shows it in red.</remarks>
    protected override void BindMemberProperty() => m_btnExchange.AddSingleClick(() =>
    {
        if (m_trade is not null && m_trade.Needs.All(static need => need.IsMet) && Offers.CheckStock(bought: 0, m_trade.Left))
            m_exchange?.Invoke(m_trade);
    });

    private void ShowTrade(Trade trade, Action<Trade> exchange, bool listsRewards)
    {
        m_trade = trade;
        m_exchange = exchange;
        m_textLeft.Text = Offers.LimitText(trade.Left, trade.Limit);
        RowSkin.SetBackground(gameObject);
        m_needs.ShowCosts(trade.Needs);
        m_reward.ShowAward(trade.Rewards.FirstAward(), trade.Left <= 0);
        if (listsRewards)
            m_reward.SetCallBack(slot => BoxPreviewUI.Open(trade.Rewards, slot.transform));

        UISpriteHelper.Instance.SetGray(m_btnExchange.SceneObject, trade.MaxExchanges == 0);
    }
}
