using Engine;

namespace Q9Game;

/// <summary>A row of a <see cref="UILoopListViewWidget{T}"/>. Rows are reused for other entries while the list scrolls.</summary>
public abstract class UILoopItemWidget : UIEventItem<UILoopItemWidget>
{
    /// <summary>The engine's list item that contains this row.</summary>
    public LoopListItem LoopItem { get; internal set; }

    /// <summary>Index of the shown entry.</summary>
    public int Index { get; private set; }

    public virtual void UpdateItem(int index) => Index = index;
}
