namespace Engine;

/// <summary>A row of a recycling list.</summary>
public sealed class LoopListItem : Component
{
    /// <summary>Identifies the row's object as long as the list lives.</summary>
    public int GoId => SceneObject.InstanceId;

    /// <summary>Index of the entry that it shows.</summary>
    [field: Transient]
    public int Index { get; internal set; }

    public RectTransform Rect => (RectTransform)Transform;

    /// <summary>Distance from the start of the content.</summary>
    [field: Transient]
    internal float Top { get; set; }

    [field: Transient]
    internal float Length { get; set; }

    internal float Bottom => Top + Length;

    [field: Transient]
    internal string TemplateName { get; set; } = "";

    [field: Transient]
    internal bool IsInUse { get; set; }
}
