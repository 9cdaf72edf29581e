using System.Numerics;

namespace Engine;

/// <summary>Clips triangles at planes on the CPU, so that rectangular masks need no stencil and don't split batches.</summary>
internal static class MeshClipper
{
    /// <summary>Room for a triangle that was cut: each plane adds at most one corner.</summary>
    private const int c_maxCorners = 64;

    private static readonly Vertex[] s_from = new Vertex[c_maxCorners];
    private static readonly Vertex[] s_to = new Vertex[c_maxCorners];
    private static int[] s_indices = [];

    /// <summary>Where a triangle lies in relation to the planes.</summary>
    private enum Place
    {
        Inside,
        Across,
        Outside,
    }

    /// <summary>Clips the mesh's current part to the inner side of every plane.</summary>
    public static void Clip(MeshBuilder mesh, ReadOnlySpan<Plane> planes)
    {
        switch (Classify(mesh.Vertices, planes))
        {
            case Place.Outside:
                mesh.DropPart();
                break;
            case Place.Across:
                CutTriangles(mesh, planes, keepsRest: false);
                break;
        }
    }

    /// <summary>Fades the mesh's current part out towards a plane, over a distance before it.</summary>
    public static void FadeTowards(MeshBuilder mesh, Plane edge, float distance)
    {
        ReadOnlySpan<Plane> start = [edge with { D = edge.D - distance }];
        var place = Classify(mesh.Vertices, start);
        if (place == Place.Inside)
            return;

        if (place == Place.Across)
            CutTriangles(mesh, start, keepsRest: true);

        foreach (ref var vertex in mesh.Vertices)
        {
            var part = Math.Clamp(Plane.DotCoordinate(edge, vertex.Position) / distance, 0, 1);
            vertex.Color = vertex.Color with { A = (byte)((vertex.Color.A * part) + 0.5f) };
        }
    }

    /// <summary>Calculates the four planes around a rectangle in the world; corners in the order of <see cref="RectTransform.GetWorldCorners"/>.</summary>
    public static void PlanesAround(ReadOnlySpan<Vector3> corners, Span<Plane> planes)
    {
        var normal = Vector3.Cross(corners[1] - corners[0], corners[3] - corners[0]);
        for (var i = 0; i < 4; i++)
        {
            var inwards = Vector3.Normalize(Vector3.Cross(normal, corners[(i + 1) % 4] - corners[i]));

            // A rectangle without an area clips everything away.
            planes[i] = float.IsNaN(inwards.X)
                ? new Plane(Vector3.Zero, -1)
                : new Plane(inwards, -Vector3.Dot(inwards, corners[i]));
        }
    }

    /// <summary>Returns whether vertices are inside, outside or across the planes.</summary>
    private static Place Classify(ReadOnlySpan<Vertex> vertices, ReadOnlySpan<Plane> planes)
    {
        var place = Place.Inside;
        foreach (ref readonly var plane in planes)
        {
            var outside = 0;
            foreach (ref readonly var vertex in vertices)
                outside += Plane.DotCoordinate(plane, vertex.Position) < 0 ? 1 : 0;

            if (outside == vertices.Length)
                return Place.Outside;

            place = outside > 0 ? Place.Across : place;
        }

        return place;
    }

    /// <summary>Cuts the triangles of the current part at the planes.</summary>
    /// <param name="keepsRest">Only cuts at the plane, of which there is one, and keeps both sides.</param>
    private static void CutTriangles(MeshBuilder mesh, ReadOnlySpan<Plane> planes, bool keepsRest)
    {
        var indices = mesh.TakePartIndices(ref s_indices, out var count);
        var first = mesh.FirstVertex;
        for (var i = 0; i < count; i += 3)
        {
            var (a, b, c) = (indices[i] - first, indices[i + 1] - first, indices[i + 2] - first);
            var vertices = mesh.Vertices;
            s_from[0] = vertices[a];
            s_from[1] = vertices[b];
            s_from[2] = vertices[c];
            switch (Classify(s_from.AsSpan(0, 3), planes))
            {
                case Place.Inside:
                case Place.Outside when keepsRest:
                    mesh.AddTriangle(a, b, c);
                    break;
                case Place.Across:
                    AddPolygon(mesh, CutPolygon(planes));
                    if (keepsRest)
                        AddPolygon(mesh, CutPolygon([new Plane(-planes[0].Normal, -planes[0].D)]));

                    break;
            }
        }
    }

    /// <summary>Cuts off what lies outside the planes, one plane after the other, from the triangle in the first buffer.</summary>
    private static ReadOnlySpan<Vertex> CutPolygon(ReadOnlySpan<Plane> planes)
    {
        var (from, to) = (s_from, s_to);
        var count = 3;
        foreach (ref readonly var plane in planes)
        {
            var kept = 0;
            for (var i = 0; i < count; i++)
            {
                ref readonly var a = ref from[i];
                ref readonly var b = ref from[(i + 1) % count];
                var (atA, atB) = (Plane.DotCoordinate(plane, a.Position), Plane.DotCoordinate(plane, b.Position));
                if (atA >= 0)
                    to[kept++] = a;

                if ((atA >= 0) != (atB >= 0))
                    to[kept++] = Interpolate(a, b, atA / (atA - atB));
            }

            (from, to) = (to, from);
            count = kept;
        }

        return from.AsSpan(0, count);
    }

    private static void AddPolygon(MeshBuilder mesh, ReadOnlySpan<Vertex> corners)
    {
        var first = mesh.VertexCount;
        foreach (ref readonly var corner in corners)
            mesh.Add(corner);

        for (var i = 2; i < corners.Length; i++)
            mesh.AddTriangle(first, first + i - 1, first + i);
    }

    private static Vertex Interpolate(in Vertex a, in Vertex b, float t) => new()
    {
        Position = Vector3.Lerp(a.Position, b.Position, t),
        Color = Color.Lerp(a.Color, b.Color, t),
        Uv = Vector2.Lerp(a.Uv, b.Uv, t),
        Uv2 = Vector2.Lerp(a.Uv2, b.Uv2, t),
        Uv3 = Vector2.Lerp(a.Uv3, b.Uv3, t),
    };
}
