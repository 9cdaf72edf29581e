namespace Engine;

/// <summary>Cuts everything below it at its rectangle.</summary>
public sealed class RectMask : Component
{
    public RectTransform Rect => (RectTransform)Transform;
}

/// <summary>Cuts everything below it at the shape of the graphic on the same object.</summary>
public sealed class ShapeMask : Component
{
    /// <summary>Whether the shape itself is drawn too.</summary>
    public bool ShowShape { get; set; } = true;

    public Graphic? Shape => Get<Graphic>();
}
