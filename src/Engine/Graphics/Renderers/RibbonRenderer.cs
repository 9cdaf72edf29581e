using System.Numerics;

namespace Engine;

/// <summary>Draws a band along points that always faces the camera, by default as a brush stroke. Its texture runs along it once.</summary>
public abstract class RibbonRenderer : Renderer
{
    /// <summary>Limits how far a sharp corner sticks out.</summary>
    private const float c_longestCorner = 2;

    /// <summary>Width at the first point, in world units.</summary>
    public float StartWidth { get; set; } = 1;

    public float EndWidth { get; set; } = 1;

    public float WidthMultiplier { get; set; } = 1;

    public Color StartColor { get; set; } = Color.White;

    public Color EndColor { get; set; } = Color.White;

    /// <summary>The texture of the band. Null draws the material's own texture, or plain colour.</summary>
    public Texture? Texture { get; set; }

    protected internal sealed override Texture? MainTexture => Texture;

    protected sealed override Material DefaultMaterial => Materials.Stroke;

    private protected abstract ReadOnlySpan<Vector3> Points { get; }

    protected internal sealed override void BuildMesh(MeshBuilder mesh)
    {
        var points = Points;
        var length = LengthOf(points);
        if (length <= 0)
            return;

        var facing = Vector3.Transform(Vector3.UnitZ, mesh.CameraRotation);
        var passed = 0f;
        var last = -1;
        var arriving = Vector3.Zero;
        for (var i = 0; i < points.Length; i++)
        {
            passed += i == 0 ? 0 : Vector3.Distance(points[i - 1], points[i]);
            var leaving = i + 1 < points.Length ? SideOf(points[i + 1] - points[i], facing) : Vector3.Zero;
            leaving = leaving == Vector3.Zero ? arriving : leaving;
            arriving = arriving == Vector3.Zero ? leaving : arriving;
            var part = passed / length;
            var half = float.Lerp(StartWidth, EndWidth, part) * WidthMultiplier / 2;
            var side = Corner(arriving, leaving) * half;
            Color32 color = Color.Lerp(StartColor, EndColor, part);

            // The shader Stroke needs the distance from the centre line with half the width, and the distances from both ends.
            var ends = new Vector2(passed, length - passed);
            var next = mesh.Add(new Vertex { Position = points[i] + side, Color = color, Uv = new(part, 1), Uv2 = new(half, half), Uv3 = ends });
            mesh.Add(new Vertex { Position = points[i] - side, Color = color, Uv = new(part, 0), Uv2 = new(-half, half), Uv3 = ends });
            if (last >= 0)
            {
                mesh.AddTriangle(last, next, last + 1);
                mesh.AddTriangle(next, next + 1, last + 1);
            }

            last = next;
            arriving = leaving;
        }
    }

    private static float LengthOf(ReadOnlySpan<Vector3> points)
    {
        var length = 0f;
        for (var i = 1; i < points.Length; i++)
            length += Vector3.Distance(points[i - 1], points[i]);

        return length;
    }

    private static Vector3 SideOf(Vector3 along, Vector3 facing)
    {
        var side = Vector3.Cross(facing, along);
        return side.LengthSquared() < 1e-12f ? Vector3.Zero : Vector3.Normalize(side);
    }

    /// <summary>Returns the sideways direction at a corner. It is longer than 1, so that the band keeps its width there.</summary>
    private static Vector3 Corner(Vector3 arriving, Vector3 leaving)
    {
        var middle = arriving + leaving;
        return middle.LengthSquared() < 0.01f
            ? leaving
            : Vector3.Normalize(middle) * Math.Min(c_longestCorner, 2 / middle.Length());
    }
}
