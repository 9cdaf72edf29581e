using Engine;

namespace Q9Game;

/// <summary>Functions for decals on the ground.</summary>
public static partial class DTransform
{
    /// <summary>Height of decals above the ground.</summary>
    private const float c_overGround = 0.12f;

    /// <summary>Adapts the vertices of a flat mesh to uneven ground.</summary>
    /// <param name="groundLayer">Bit mask of the ground's layers.</param>
    public static void UpdateVertexOnGround(MeshBuilder mesh, Transform rootTrans, int groundLayer)
    {
        var root = rootTrans.Position;
        foreach (ref var vertex in mesh.Vertices)
        {
            var height = DPhysics.CastPositionOntoGround(root + vertex.Position, out var ground, groundLayer) ? ground.Y : root.Y;
            vertex.Position.Y = height - root.Y + c_overGround;
        }
    }

    public static void UpdateVertexScale(MeshBuilder mesh, float scale)
    {
        foreach (ref var vertex in mesh.Vertices)
            vertex.Position = new(vertex.Position.X / scale, vertex.Position.Y, vertex.Position.Z / scale);
    }
}
