/*
 * Fills in a formation's fight value and attribute totals each time ZhenFaDialog finds data for
 * it.
 */
namespace Q9Game;

/// <summary>All that a formation gives.</summary>
public sealed class ZhenFaPropertyDetailUI : ZhenFaDialog
{
    [Child] private AttrChangeList m_attrs;
    private ZorText m_textPower;

    protected override void RefreshView(ZhenFaInfo info)
    {
        m_textPower.Text = $"{info.Entry.FightVal}";
        m_attrs.ShowTotals(info.Attrs);
    }
}
