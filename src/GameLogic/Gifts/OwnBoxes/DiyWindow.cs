namespace Q9Game;

/// <summary>Lists the custom packs of an activity. Its template holds a <c>WelfareSheet</c>.</summary>
public abstract class DiyWindow(DiyGifts gifts) : WelfareWindow(gifts.Activity)
{
    [Child] private RowList<DiyPackRow> m_rows;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    protected override void OnFirstVisible() => gifts.MarkSeen();

    protected override void Refresh() => m_rows.SetItems(gifts.Packs, (row, pack) => row.Init(gifts, pack));
}
