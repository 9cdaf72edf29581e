using Engine;

namespace Q9Game;

/// <summary>A row of a <see cref="UILoopListViewWidget{T}"/>. One row shows many entries as the list scrolls.</summary>
public abstract class UILoopItemWidget : UIEventItem<UILoopItemWidget>
{
    /// <summary>What the list moves.</summary>
    public LoopListItem LoopItem { get; internal set; }

    /// <summary>The entry that is shown now.</summary>
    public int Index { get; private set; }

    public virtual void UpdateItem(int index) => Index = index;
}
