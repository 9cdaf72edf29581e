namespace Q9Game;

/// <summary>Exchanges sets of the festival's tokens for rewards.</summary>
public sealed class SpringActivityCollectPageUI : FestivalListPage
{
    protected override int[] Changes => [ISpringActivityUI_Event.SpringActivityDataChange];

    protected override void RefreshUI() => List.ShowTrades(SpringActivityDataMgr.Instance.Trades, static trade => SpringActivityNetMgr.Instance.SendFestivalExchangeExchangeReq(trade.Key));
}
