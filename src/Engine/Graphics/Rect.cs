/*
 * Stores only the lower corner and the size and works out the other edges from them at each call,
 * so a negative size is kept as given and makes a rectangle that contains no point.
 */
using System.Numerics;

namespace Engine;

/// <summary>An axis-aligned rectangle; y points up.</summary>
public readonly record struct Rect(Vector2 Min, Vector2 Size)
{
    public Rect(float x, float y, float width, float height)
        : this(new Vector2(x, y), new Vector2(width, height))
    {
    }

    public Vector2 Max => Min + Size;

    public Vector2 Center => Min + (Size / 2);

    public float XMin => Min.X;

    public float YMin => Min.Y;

    public float XMax => Min.X + Size.X;

    public float YMax => Min.Y + Size.Y;

    public float Width => Size.X;

    public float Height => Size.Y;

    /// <summary>
    /// Lower edges count as inside and upper ones don't, so a point on the border of two adjoining
    /// rectangles is in one of them.
    /// </summary>
    public bool Contains(Vector2 point) => point.X >= XMin && point.X < XMax && point.Y >= YMin && point.Y < YMax;

    /// <summary>
    /// Rectangles that don't meet give a size of zero, not a negative one: x from 0 to 2 with 5 to
    /// 6 starts at 5, and -3 becomes 0.
    /// </summary>
    public Rect Intersect(Rect other)
    {
        var min = Vector2.Max(Min, other.Min);
        return new Rect(min, Vector2.Max(Vector2.Min(Max, other.Max) - min, Vector2.Zero));
    }
}
