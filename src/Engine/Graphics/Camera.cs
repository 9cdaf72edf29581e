using System.Numerics;

namespace Engine;

/// <summary>What a camera does with the old picture before it draws.</summary>
public enum ClearMode
{
    Color,
    Nothing,
}

/// <summary>Draws the objects of its layers. Cameras draw in the order of their depth, onto the screen or into a texture.</summary>
public sealed class Camera : Component
{
    internal static List<Camera> Live { get; } = [];

    public bool IsOrthographic { get; set; } = true;

    /// <summary>Half the height of the view in world units.</summary>
    public float OrthographicSize { get; set; } = 5;

    /// <summary>Vertical opening angle in degrees, of a camera that isn't orthographic.</summary>
    public float FieldOfView { get; set; } = 60;

    public float Near { get; set; } = 0.3f;

    public float Far { get; set; } = 1000;

    /// <summary>Cameras with a lower depth draw first.</summary>
    public float Depth { get; set; }

    public int LayerMask { get; set; } = -1;

    public ClearMode Clear { get; set; }

    public Color Background { get; set; } = Color.Black;

    /// <summary>The texture that it draws into; null for the screen.</summary>
    public RenderTexture? Target { get; set; }

    public int PixelWidth => Target?.Width ?? Screen.Width;

    public int PixelHeight => Target?.Height ?? Screen.Height;

    public float Aspect => (float)PixelWidth / PixelHeight;

    /// <summary>Transformation from the world to the camera's own space: x right, y up, z forward.</summary>
    public Matrix4x4 View
    {
        get
        {
            var place = Matrix4x4.CreateFromQuaternion(Transform.Rotation);
            place.Translation = Transform.Position;
            return Matrix4x4.Invert(place, out var view) ? view : Matrix4x4.Identity;
        }
    }

    /// <summary>World to clip space, without depth: only the sorting decides what covers what, so a camera may stand in the plane of what it draws.</summary>
    internal Matrix4x4 ViewProjection
    {
        get
        {
            var half = HalfExtent(1);
            var projection = new Matrix4x4(1 / half.X, 0, 0, 0, 0, 1 / half.Y, 0, 0, 0, 0, 0, 0, 0, 0, 0, 1);
            if (!IsOrthographic)
            {
                projection.M34 = 1;
                projection.M44 = 0;
            }

            return View * projection;
        }
    }

    /// <summary>Axis-aligned box around all that the camera can see, for culling.</summary>
    internal ViewBox ViewBounds
    {
        get
        {
            var (center, deep) = IsOrthographic ? (Transform.Position, float.PositiveInfinity) : (Transform.Position + (Transform.Forward * Far / 2), Far / 2);
            var half = HalfExtent(Far);
            var reach = Reach(Transform.Right, half.X) + Reach(Transform.Up, half.Y) + Reach(Transform.Forward, deep);
            return new ViewBox(center, reach);

            // The length may be infinite. Where a component of the direction is 0, so is the result: 0 * infinity wouldn't be a number.
            static Vector3 Reach(Vector3 axis, float length) => new(Part(axis.X, length), Part(axis.Y, length), Part(axis.Z, length));
            static float Part(float axis, float length) => MathF.Abs(axis) < 1e-5f ? 0 : MathF.Abs(axis) * length;
        }
    }

    /// <summary>Returns where a point is in the view: x and y from 0 (left, bottom) to 1; z is the distance in front of the camera.</summary>
    public Vector3 WorldToViewport(Vector3 point)
    {
        var seen = Vector3.Transform(point, View);
        var half = HalfExtent(seen.Z);
        return new Vector3((seen.X / half.X / 2) + 0.5f, (seen.Y / half.Y / 2) + 0.5f, seen.Z);
    }

    public Vector3 ViewportToWorld(Vector3 point)
    {
        var half = HalfExtent(point.Z);
        var seen = new Vector3(((point.X * 2) - 1) * half.X, ((point.Y * 2) - 1) * half.Y, point.Z);
        return Vector3.Transform(seen, Transform.Rotation) + Transform.Position;
    }

    /// <summary>Returns where a point is on the screen: x and y in pixels from the lower left corner; z is the distance in front of the camera.</summary>
    public Vector3 WorldToScreen(Vector3 point) => WorldToViewport(point) * PixelScale;

    /// <summary>The screen rectangle of an unrotated part of a canvas, in pixels from the lower left corner.</summary>
    public Rect ScreenRectOf(RectTransform part) => ScreenRectOf(part, part.Rect);

    /// <param name="area">In the space of the part.</param>
    /// <inheritdoc cref="ScreenRectOf(RectTransform)"/>
    internal Rect ScreenRectOf(RectTransform part, Rect area)
    {
        var min = WorldToScreen(part.LocalToWorld(new Vector3(area.Min, 0)));
        var max = WorldToScreen(part.LocalToWorld(new Vector3(area.Max, 0)));
        return new Rect(min.X, min.Y, max.X - min.X, max.Y - min.Y);
    }

    public Vector3 ScreenToWorld(Vector3 point) => ViewportToWorld(point / PixelScale);

    public (Vector3 Origin, Vector3 Direction) ScreenToRay(Vector2 pixel)
    {
        var origin = ScreenToWorld(new Vector3(pixel, Near));
        var direction = IsOrthographic ? Transform.Forward : Vector3.Normalize(origin - Transform.Position);
        return (origin, direction);
    }

    /// <summary>Returns the transformation to another camera's view: what both see at the distance is at the same place of the screen.</summary>
    internal Matrix4x4 MapTo(Camera other, float distance)
    {
        var scale = other.HeightAt(distance) / HeightAt(distance);
        return Matrix4x4.Invert(other.View, out var place) ? View * Matrix4x4.CreateScale(scale, scale, 1) * place : Matrix4x4.Identity;
    }

    /// <summary>Height of what the camera sees at a distance, in world units.</summary>
    public float HeightAt(float distance) => HalfExtent(distance).Y * 2;

    private protected override void OnLiveChanged()
    {
        if (IsLive)
            Live.Add(this);
        else
            Live.Remove(this);
    }

    private Vector3 PixelScale => new(PixelWidth, PixelHeight, 1);

    private Vector2 HalfExtent(float distance)
    {
        var half = IsOrthographic ? OrthographicSize : MathF.Tan(Angles.ToRadians(FieldOfView) / 2) * distance;
        return new Vector2(half * Aspect, half);
    }
}

/// <summary>A texture that a camera draws into.</summary>
public sealed class RenderTexture(int width, int height) : Texture(width, height);
