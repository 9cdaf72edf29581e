using System.Numerics;

namespace Engine;

/// <summary>Builds the mesh of an image: simple, sliced or filled.</summary>
internal static class ImageMesh
{
    /// <summary>
    /// Nine-slice: limit for compressing the parts between the corners, relative to the corners. What doesn't fit even then is cut off.
    /// </summary>
    private const float c_maxSqueeze = 1.5f;

    /// <summary>Nine-slice: smallest scale at which a sprite is shrunk as a whole. In smaller areas the middle is left out instead.</summary>
    private const float c_leastCorner = 0.5f;

    public static void Build(Image image, Rect area, MeshBuilder mesh)
    {
        Color32 color = image.Color;
        if (image.Sprite is not { } sprite)
        {
            if (image.Type == ImageType.Filled)
                Fill(image, area, new Vector4(0, 0, 1, 1), color, mesh);
            else
                mesh.AddQuad(area, new Vector4(0, 0, 1, 1), color);

            return;
        }

        switch (image.Type)
        {
            case ImageType.Sliced when sprite.Border != Vector4.Zero:
                Slice(sprite, area, color, mesh);
                break;
            case ImageType.Filled:
                Fill(image, area, sprite.OuterUv, color, mesh);
                break;
            default:
                mesh.AddQuad(area, sprite.OuterUv, color);
                break;
        }
    }

    /// <summary>Adds a sprite in nine pieces, of which those at the border aren't stretched.</summary>
    /// <param name="area">In pixels of the sprite, whose borders keep their size.</param>
    internal static void Slice(Sprite sprite, Rect area, Color32 color, MeshBuilder mesh)
    {
        var border = sprite.Border;
        var shrink = new Vector2(
            Shrink(area.Width, border.X + border.Z, sprite.Size.X),
            Shrink(area.Height, border.Y + border.W, sprite.Size.Y));
        var uv = sprite.OuterUv;
        var pixel = new Vector2(sprite.Density) / new Vector2(sprite.Texture.Width, sprite.Texture.Height);
        Span<float> x = [area.XMin, area.XMin + (border.X * shrink.X), area.XMax - (border.Z * shrink.X), area.XMax];
        Span<float> y = [area.YMin, area.YMin + (border.Y * shrink.Y), area.YMax - (border.W * shrink.Y), area.YMax];
        Span<float> u = [uv.X, uv.X + (border.X * pixel.X), uv.Z - (border.Z * pixel.X), uv.Z];
        Span<float> v = [uv.Y, uv.Y + (border.Y * pixel.Y), uv.W - (border.W * pixel.Y), uv.W];

        // Where the middle would be squeezed too much, its texture ends earlier.
        Span<float> uEnd = [u[1], Math.Min(u[2], u[1] + ((x[2] - x[1]) * c_maxSqueeze / shrink.X * pixel.X)), u[3]];
        Span<float> vEnd = [v[1], Math.Min(v[2], v[1] + ((y[2] - y[1]) * c_maxSqueeze / shrink.Y * pixel.Y)), v[3]];
        for (var column = 0; column < 3; column++)
        {
            for (var row = 0; row < 3; row++)
            {
                var piece = new Rect(x[column], y[row], x[column + 1] - x[column], y[row + 1] - y[row]);
                if (piece.Width > 0 && piece.Height > 0)
                    mesh.AddQuad(piece, new Vector4(u[column], v[row], uEnd[column], vEnd[row]), color);
            }
        }
    }

    /// <summary>
    /// Returns the factor by which the borders of a sprite in nine pieces shrink. A frame that is a little too large shrinks as a whole, so that its
    /// sides have no seam; of a much larger one a part is left out. Borders never overlap.
    /// </summary>
    private static float Shrink(float room, float borders, float size)
    {
        var whole = room / Math.Max(borders + ((size - borders) / c_maxSqueeze), 0.001f);
        return Math.Min(1, whole >= c_leastCorner || borders == 0 ? whole : room / Math.Max(borders, 0.001f));
    }

    /// <summary>Adds the filled part of an image.</summary>
    private static void Fill(Image image, Rect area, Vector4 uv, Color32 color, MeshBuilder mesh)
    {
        var amount = image.FillAmount;
        if (amount <= 0)
            return;

        if (image.FillMethod == FillMethod.Radial && amount < 1)
        {
            FillAround(amount, area, uv, color, mesh);
            return;
        }

        var (from, to) = image.FillMethod switch
        {
            FillMethod.Left => (Vector2.Zero, new Vector2(amount, 1)),
            FillMethod.Right => (new Vector2(1 - amount, 0), Vector2.One),
            FillMethod.Bottom => (Vector2.Zero, new Vector2(1, amount)),
            FillMethod.Top => (new Vector2(0, 1 - amount), Vector2.One),
            _ => (Vector2.Zero, Vector2.One),
        };
        var uvSize = new Vector2(uv.Z - uv.X, uv.W - uv.Y);
        var low = new Vector2(uv.X, uv.Y) + (uvSize * from);
        var high = new Vector2(uv.X, uv.Y) + (uvSize * to);
        mesh.AddQuad(new Rect(area.Min + (area.Size * from), area.Size * (to - from)), new Vector4(low, high.X, high.Y), color);
    }

    /// <summary>Adds a fan of triangles around the centre, with a vertex at each corner on the way.</summary>
    private static void FillAround(float amount, Rect area, Vector4 uv, Color32 color, MeshBuilder mesh)
    {
        var center = AddPoint(new Vector2(0.5f));
        var last = AddPoint(new Vector2(0.5f, 1));

        // The first corner is an eighth of a turn from the top, the others follow after a quarter each.
        for (var corner = 0.125f; corner < amount; corner += 0.25f)
            AddStep(corner);

        AddStep(amount);

        void AddStep(float turn)
        {
            var angle = turn * MathF.Tau;
            var direction = new Vector2(MathF.Sin(angle), MathF.Cos(angle));
            var toEdge = 0.5f / Math.Max(Math.Abs(direction.X), Math.Abs(direction.Y));
            var next = AddPoint(new Vector2(0.5f) + (direction * toEdge));
            mesh.AddTriangle(center, last, next);
            last = next;
        }

        int AddPoint(Vector2 part) => mesh.Add(
            new Vector3(area.Min + (area.Size * part), 0), color, new Vector2(uv.X, uv.Y) + (new Vector2(uv.Z - uv.X, uv.W - uv.Y) * part));
    }
}
