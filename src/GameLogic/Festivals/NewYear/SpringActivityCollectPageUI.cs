namespace Q9Game;

/// <summary>Exchanges sets of the festival's tokens for rewards.</summary>
public sealed class SpringActivityCollectPageUI : GrowthPage
{
    [Child] private RowList<TradeRow> m_list;

    /// <summary>Events that refresh the page. The shop's also makes it request the catalogue, so that the packs on the other tab are up to date.</summary>
    protected override int[] Events => [ISpringActivityUI_Event.SpringActivityDataChange, IShopLogicEvent_Event.OnShopDataChange];

    protected override void OnCreate() => SpringActivityNetMgr.Instance.XinChunJiziCfgReq();

    protected override void RefreshUI() =>
        TradeRow.Fill(
            m_list, SpringActivityDataMgr.Instance.Trades.All, static trade => SpringActivityNetMgr.Instance.SendFestivalExchangeExchangeReq(trade.Key));
}
