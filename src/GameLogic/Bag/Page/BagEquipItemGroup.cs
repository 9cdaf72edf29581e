/*
 * Turns the children of itemRoot into item cells, so the layout decides how many a row holds.
 */
using Engine;

namespace Q9Game;

/// <summary>A row of items in the bag.</summary>
public sealed class BagEquipItemGroup : UILoopItemWidget
{
    private readonly List<BagEquipItem> m_bagItemList = [];
    private Transform itemRoot;

    public int Count => m_bagItemList.Count;

    /// <summary>
    /// Null if the row has no cell at this index.
    /// </summary>
    public BagEquipItem? GetItem(int index) => m_bagItemList.ElementAtOrDefault(index);

    protected override void BindMemberProperty() =>
        m_bagItemList.AddRange(itemRoot.Children.ToArray().Select(child => CreateWidget<BagEquipItem>(child.SceneObject)));
}
