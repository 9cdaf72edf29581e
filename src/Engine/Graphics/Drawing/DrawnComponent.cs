namespace Engine;

/// <summary>Base of all entries in the draw order: renderers, and canvases with their graphics.</summary>
public abstract class DrawnComponent : SortedComponent
{
    /// <summary>Whether it is in the list of <see cref="DrawOrder"/>.</summary>
    [field: Transient]
    internal bool IsListed { get; set; }

    internal abstract void DrawTo(Batches target);

    private protected override void OnLiveChanged()
    {
        if (IsLive)
            DrawOrder.Add(this);
        else
            DrawOrder.MarkGone();
    }
}
