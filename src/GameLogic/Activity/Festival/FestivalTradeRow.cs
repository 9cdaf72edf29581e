/*
 * Shows one trade with its costs, first reward and remaining count, and passes a permitted click
 * to the callback given to ShowTrade.
 */
using Engine;

namespace Q9Game;

/// <summary>A set of things to collect, and what it is exchanged for.</summary>
public sealed class FestivalTradeRow : UIWindowWidget
{
    [Child] private CostRow m_needs;
    [Child] private FestivalSlots m_reward;
    private ZorText m_textLeft;
    private Button m_btnExchange;
    private FestivalTrade? m_trade;
    private Action<FestivalTrade>? m_exchange;

    public void ShowTrade(FestivalTrade trade, Action<FestivalTrade> exchange)
    {
        (m_trade, m_exchange, m_textLeft.Text) = (trade, exchange, FestivalList.LeftText(trade.Left, trade.Limit));
        m_needs.ShowCosts(trade.Needs);
        m_reward.ShowAwards(trade.Rewards.Awards().Take(1));
        // Grey when no exchange is possible: with 3 left and 5 held of 2 needed, MostExchanges is
        // min(3, 5 / 2) = 2, so it stays coloured.
        UISpriteHelper.Instance.SetGray(m_btnExchange.SceneObject, trade.MostExchanges == 0);
    }

    protected override void BindMemberProperty() => m_btnExchange.Clicked.Add(() =>
    {
        if (m_trade is null) return;
        // The limit is tested first, so a used-up trade gives its own message and no cost is
        // checked.
        if (m_trade.Left <= 0) UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_WELFARE_LIMIT_COUNT_ENOUGH);
        else if (m_trade.Needs.All(static need => need.Check())) m_exchange?.Invoke(m_trade);
    });
}
