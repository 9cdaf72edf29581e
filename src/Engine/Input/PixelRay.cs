using System.Numerics;

namespace Engine;

/// <summary>The ray through a pixel of the screen.</summary>
public readonly record struct PixelRay(Vector3 Origin, Vector3 Direction)
{
    /// <summary>Returns the ray that starts at the camera and goes through a pixel.</summary>
    /// <param name="camera">Without one a pixel is a unit of the world.</param>
    public static PixelRay Through(Vector2 pixel, Camera? camera)
    {
        if (camera is null)
            return new PixelRay(new Vector3(pixel, 0), Vector3.UnitZ);

        var (origin, direction) = camera.ScreenToRay(pixel);
        return new PixelRay(origin, direction);
    }

    /// <summary>Intersects the ray with the plane of a rectangle, in the rectangle's own space.</summary>
    /// <returns>False when the ray is parallel to the plane, or the rectangle is scaled to nothing.</returns>
    public bool Hits(RectTransform rect, out Vector2 point)
    {
        // A depth scaled to 0 makes the matrix singular, so only the two axes of the plane are used.
        var toWorld = rect.ToWorld;
        var right = new Vector3(toWorld.M11, toWorld.M12, toWorld.M13);
        var up = new Vector3(toWorld.M21, toWorld.M22, toWorld.M23);
        var across = Vector3.Cross(up, Direction);
        var volume = Vector3.Dot(right, across);
        if (MathF.Abs(volume) < 1e-12f)
        {
            point = default;
            return false;
        }

        var from = Origin - toWorld.Translation;
        point = new Vector2(Vector3.Dot(from, across), Vector3.Dot(right, Vector3.Cross(from, Direction))) / volume;
        return true;
    }
}
