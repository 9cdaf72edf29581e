namespace Engine;

/// <summary>
/// Draws the graphics below it in the order of the tree. The root canvas stands before its camera and fills its picture;
/// a nested one belongs to the canvas above it unless it sorts for itself.
/// </summary>
public sealed class Canvas : Component
{
    /// <summary>The camera that the root canvas stands before.</summary>
    public Camera? Camera { get; set; }

    /// <summary>The distance of the root canvas from its camera, in world units.</summary>
    public float PlaneDistance { get; set; } = 100;

    /// <summary>Pixels of the picture to one unit of the canvas; the scaler sets it.</summary>
    public float ScaleFactor { get; set; } = 1;

    /// <summary>A nested canvas then sorts among everything the camera draws, instead of with its parent canvas.</summary>
    public bool OverrideSorting { get; set; }

    public string SortingLayer { get; set; } = SortingLayers.Default;

    public int SortingOrder { get; set; }

    public bool IsRoot => Transform.Parent is not { } parent || parent.SceneObject.GetInParents<Canvas>() is null;

    public Canvas Root => Transform.Parent is { } parent && parent.SceneObject.GetInParents<Canvas>() is { } above ? above.Root : this;
}
