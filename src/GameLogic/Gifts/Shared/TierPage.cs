using ResDef;

namespace Q9Game;

/// <summary>A page that lists the tiers of an activity. Its template is a <c>WelfareSheet</c>.</summary>
public abstract class TierPage(ActivityType? activity, TextDefine? rules = null) : WelfarePage(activity, rules)
{
    [Child] private RowList<TierRow> m_rows;

    protected abstract IEnumerable<Tier> Tiers { get; }

    /// <summary>Whether the tiers are listed in their own order. Otherwise they are sorted by state, with claimable ones first.</summary>
    protected virtual bool KeepsOrder => false;

    protected override void Refresh() => TierRow.FillInOrder(m_rows, KeepsOrder ? Tiers : Tiers.OrderBy(static tier => tier.State));
}
