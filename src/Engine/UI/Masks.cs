namespace Engine;

/// <summary>A component that changes how everything below it is drawn.</summary>
public abstract class CanvasScope : Component
{
    private protected override void OnLiveChanged()
    {
        Transform.MarkSubtreeChanged();
        Transform.MarkParentChanged();
    }
}

/// <summary>Clips everything below it to its rectangle.</summary>
public sealed class RectMask : CanvasScope
{
    [Transient] private float m_lowerFade, m_upperFade;

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Width of the strips at the left and the right edge in which everything fades out, in units.</summary>
    public float SideFade { get; set; }

    /// <summary>Heights of the strips at the lower and the upper edge in which everything fades out, in units.</summary>
    internal (float Lower, float Upper) Fades
    {
        get => (m_lowerFade, m_upperFade);
        set
        {
            if (value != Fades)
            {
                (m_lowerFade, m_upperFade) = value;
                Transform.MarkChanged();
            }
        }
    }
}

/// <summary>Clips everything below it to the shape of the graphic on the same object.</summary>
public sealed class ShapeMask : CanvasScope
{
    /// <summary>Whether the shape itself is drawn too.</summary>
    public bool ShowShape { get; set; } = true;

    public Graphic? Shape => Get<Graphic>();
}
