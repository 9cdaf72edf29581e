using ResDef;

namespace Q9Game;

/// <summary>An activity that is a list of tiers. Its template is a <c>WelfareSheet</c>.</summary>
public abstract class TierPage(ActivityType? activity, TextDefine? rules = null) : WelfarePage(activity, rules)
{
    [Child] private RowList<TierRow> m_rows;

    protected abstract IEnumerable<Tier> Tiers { get; }

    /// <summary>Else what can be claimed comes first.</summary>
    protected virtual bool KeepsOrder => false;

    protected override void Refresh() => TierRow.FillInOrder(m_rows, KeepsOrder ? Tiers : Tiers.OrderBy(static tier => tier.State));
}
