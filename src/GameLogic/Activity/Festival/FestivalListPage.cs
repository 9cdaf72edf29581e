namespace Q9Game;

/// <summary>A page with a list. Its template has a <c>RowScroll</c> called <c>m_list</c>.</summary>
public abstract class FestivalListPage : GrowthPage
{
    [Child] private FestivalList m_list;

    protected FestivalList List => m_list;
}
