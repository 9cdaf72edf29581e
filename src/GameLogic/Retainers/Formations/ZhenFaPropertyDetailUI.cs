namespace Q9Game;

/// <summary>Lists all attributes that a formation adds, and its power.</summary>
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
