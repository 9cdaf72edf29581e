using Engine;

namespace Q9Game;

/// <summary>A row of treasures in a list. The first row of a section has a heading.</summary>
public sealed class FaBaoNewItemGroup : UILoopItemWidget
{
    public const int Cells = 3;

    private const float c_height = 256, c_titleHeight = 56;

    private readonly List<FaBaoNewItem> m_itemList = [];
    private RectTransform m_tfItemRoot;
    private ZorText m_textHeading;

    public void Init(uint[] faBaoIds, string? heading, Action<FaBaoNewItem, uint> fill)
    {
        m_textHeading.Text = heading ?? "";
        transform.SizeDelta = transform.SizeDelta with { Y = c_height + (heading is null ? 0 : c_titleHeight) };
        AdjustIconNum(m_itemList, faBaoIds.Length, m_tfItemRoot);
        foreach (var (item, id) in m_itemList.Zip(faBaoIds))
            fill(item, id);
    }
}
