namespace Engine;

/// <summary>The size that a component requests from the layout along one axis; negative values aren't set.</summary>
/// <param name="Flexible">Its share of the room that is left over; 0 takes none.</param>
public readonly record struct LayoutSize(float Min, float Preferred, float Flexible = 0)
{
    /// <summary>Requests no size.</summary>
    public static readonly LayoutSize None = new(-1, -1, -1);

    /// <summary>Replaces the values that aren't set by those of another.</summary>
    public LayoutSize Or(LayoutSize other) => new(
        Min < 0 ? other.Min : Min, Preferred < 0 ? other.Preferred : Preferred, Flexible < 0 ? other.Flexible : Flexible);
}

/// <summary>A component that knows how large it wants to be: texts, images, layout groups.</summary>
public interface ILayoutSize
{
    /// <summary>Returns the size that the component requests on an axis.</summary>
    /// <param name="axis">0 for the width, 1 for the height. All widths are set before the first height is requested.</param>
    LayoutSize GetSize(int axis);
}
