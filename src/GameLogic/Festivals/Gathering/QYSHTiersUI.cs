namespace Q9Game;

/// <summary>Base for windows that list rewards of the gathering.</summary>
public abstract class QYSHTiersUI : UIWindow
{
    [Child] private RowList<TierRow> m_rows;

    protected static QYSHDataMgr Data => QYSHDataMgr.Instance;

    protected abstract IEnumerable<Tier> Tiers { get; }

    protected override void RegisterEvent() => WatchUIEvents(ShowItem, QYSHDataMgr.DataEvents);

    protected override void OnCreate() => ShowItem();

    private void ShowItem() => m_rows.SetItems(Tiers, static (row, tier) => row.ShowTier(tier with
    {
        WaitingAction = tier.Claim, // the server says why it can't be claimed yet
        ClaimText = TextDefine.ID_LABEL_QYSH_BTN_GET,
        WaitingText = TextDefine.ID_LABEL_QYSH_BTN_NOT_REACH,
    }));
}
