/*
 * Update sets all points anew from the clock in each frame, so nothing accumulates.
 */
using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Moves a line in waves.</summary>
public sealed class WavingLine : Component
{
    private const int c_points = 24;
    private const float c_length = 5;

    protected override void Update()
    {
        var line = SceneObject.Get<LineRenderer>()!;
        line.PointCount = c_points;
        for (var i = 0; i < c_points; i++)
        {
            // Dividing by one less than the count puts the ends at exactly -2.5 and 2.5.
            var x = ((float)i / (c_points - 1) - 0.5f) * c_length;
            line[i] = new Vector3(x, MathF.Sin((x * 2) + (Clock.Time * 3)) * 0.25f, 0);
        }
    }
}
