namespace Q9Game;

/// <summary>A mutable vector. It is a reference type, so a change is visible to everyone who holds it.</summary>
public sealed class ZorVector2
{
    /// <summary>The greatest squared length that counts as zero, and the smallest length that can be normalized.</summary>
    private const float c_nearZero = 1e-7f, c_shortest = 1e-6f;

    public float x, y;

    public ZorVector2()
    {
    }

    public ZorVector2(float x, float y) => Set(x, y);

    public static ZorVector2 zero => new();

    public float sqrMagnitude => (float)(((double)x * x) + ((double)y * y));

    public float magnitude => (float)Math.Sqrt(((double)x * x) + ((double)y * y));

    public void Set(float x, float y) => (this.x, this.y) = (x, y);

    public void SetZero() => Set(0, 0);

    public void Div(float val) => Set(x / val, y / val);

    /// <summary>Whether the vector is too short to count as a movement. It can still be normalized.</summary>
    public bool IsZero() => sqrMagnitude <= c_nearZero;

    /// <summary>Makes the length 1, unless the vector is far too short to have a direction.</summary>
    public void Normalize()
    {
        if (magnitude >= c_shortest)
            Div(magnitude);
    }

    public override string ToString() => $"({x}, {y})";
}
