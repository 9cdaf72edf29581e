namespace Engine;

/// <summary>Distances from the four sides of a rectangle.</summary>
public readonly record struct Sides(float Left, float Bottom, float Right, float Top)
{
    public Sides(float all)
        : this(all, all, all, all)
    {
    }

    /// <summary>Returns the sum of the two sides on an axis.</summary>
    /// <param name="axis">0 for left and right, 1 for bottom and top.</param>
    public float Sum(int axis) => axis == 0 ? Left + Right : Bottom + Top;

    /// <summary>Where a row starts from the left, or a column from the top.</summary>
    public float Start(int axis) => axis == 0 ? Left : Top;
}
