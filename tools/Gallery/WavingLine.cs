using System.Numerics;
using Engine;

namespace Gallery;

/// <summary>Moves a line in waves, and fills the area below it with a mesh.</summary>
public sealed class WavingLine : Component
{
    private const int c_points = 24;
    private const float c_length = 5;

    protected override void Update()
    {
        var line = SceneObject.Get<LineRenderer>()!;
        var mesh = SceneObject.GetInChildren<MeshRenderer>()!.Mesh;
        line.PointCount = c_points;
        mesh.Clear();
        for (var i = 0; i < c_points; i++)
        {
            var x = ((float)i / (c_points - 1) - 0.5f) * c_length;
            var y = MathF.Sin((x * 2) + (Clock.Time * 3)) * 0.25f;
            line[i] = new Vector3(x, y, 0);
            mesh.Add(new Vector3(x, y, 0), new Color32(79, 125, 92, 200), Vector2.Zero);
            mesh.Add(new Vector3(x, -0.8f, 0), new Color32(79, 125, 92, 0), Vector2.Zero);
            if (i > 0)
            {
                mesh.AddTriangle((i * 2) - 2, i * 2, (i * 2) - 1);
                mesh.AddTriangle(i * 2, (i * 2) + 1, (i * 2) - 1);
            }
        }
    }
}
