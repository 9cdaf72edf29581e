namespace Q9Game;

/// <summary>Rewards for the days of the gathering. Missed days can still be claimed.</summary>
public sealed class QYSHSignPage : ChildPageBase
{
    [Child] private RowList<TierRow> m_rows;

    protected override void RegisterEvent() => WatchUIEvents(Refresh, QYSHDataMgr.DataEvents);

    protected override void OnCreate() => Refresh();

    private void Refresh() => m_rows.SetItems(QYSHDataMgr.Instance.SignDays, static (row, day) =>
    {
        var state = QYSHDataMgr.Instance.GetSignState(day.Days);
        row.ShowTier(new(G.R(TextDefine.ID_LABEL_AWARD_DAY, day.Days), day.BootyList, state, Claim)
        {
            ClaimText = TextDefine.ID_LABEL_QYSH_BTN_GET,
            WaitingText = TextDefine.ID_LABEL_QYSH_BTN_NOT_REACH,
            WaitingAction = Claim, // the server says why it can't be claimed yet
            KeepsButton = true,
            IsCovered = state == TierState.Waiting,
        });

        void Claim() => QYSHNetMgr.Instance.GatheringOfHeroesSignReq(day.Days);
    });
}
