namespace Engine;

/// <summary>What a camera meets while it walks the drawing order: a renderer, or a canvas with all that it holds.</summary>
public abstract class Drawn : SortedComponent
{
    [field: Transient]
    internal bool IsListed { get; set; }

    internal abstract void DrawTo(Batches target);

    private protected override void OnLiveChanged()
    {
        if (IsLive)
        {
            DrawOrder.Add(this);
        }
        else
        {
            DrawOrder.Remove();
        }
    }
}
