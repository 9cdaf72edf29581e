using System.Numerics;

namespace Engine;

/// <summary>A bone's pose in this frame, in units, and the look of its sprite.</summary>
internal struct BonePose
{
    public Vector2 Position, Scale;

    /// <summary>Rotation in degrees.</summary>
    public float Rotation;
    public Vector4 Tint;

    /// <summary>Index of a clip's sprite; -1 for the skin's.</summary>
    public int Sprite;
    public int Order;
    public bool IsShown;

    /// <summary>Transformation from the bone's own space into the figure's.</summary>
    public Matrix3x2 World;

    public BonePose(Bone bone)
    {
        Position = bone.Pos / Engine.Sprite.PixelsPerUnit;
        Scale = bone.Scale;
        Rotation = bone.Rot;
        Tint = Vector4.One;
        Sprite = -1;
        Order = bone.Order;
        IsShown = true;
    }

    /// <summary>Calculates the transformation into the figure's space from that of the parent.</summary>
    public void Place(in Matrix3x2 parent)
    {
        World = Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Angles.ToRadians(Rotation));
        World.Translation = Position;
        World *= parent;
    }
}

/// <summary>A bone's sprite, ready to draw.</summary>
internal readonly record struct SkeletonPart(Rect Area, Vector4 Uv, Vector4 Color)
{
    private static readonly Vector4 s_missingColor = new(1, 0, 1, 1);

    /// <summary>Creates a part. A missing sprite is replaced by a purple copy of another one.</summary>
    public static SkeletonPart Make(Skeleton skeleton, Bone bone, Sprite sprite, Vector4 color) =>
        ReferenceEquals(sprite.Texture, skeleton.AnySprite.Texture)
            ? new SkeletonPart(AreaOf(sprite, bone), sprite.OuterUv, color)
            : new SkeletonPart(AreaOf(skeleton.AnySprite, bone), skeleton.AnySprite.OuterUv, s_missingColor);

    /// <summary>The sprite's rectangle in the bone's own space.</summary>
    public static Rect AreaOf(Sprite sprite, Bone bone)
    {
        var size = sprite.Size / Sprite.PixelsPerUnit;
        return new Rect(-size * (bone.Pivot ?? sprite.Pivot), size);
    }

    /// <summary>Widens a range until it holds the corners of a sprite's area in the figure's space.</summary>
    public static void Include(Rect area, in Matrix3x2 place, ref Vector2 low, ref Vector2 high)
    {
        for (var corner = 0; corner < 4; corner++)
        {
            var at = Vector2.Transform(area.Min + (area.Size * new Vector2(corner & 1, corner >> 1)), place);
            low = Vector2.Min(low, at);
            high = Vector2.Max(high, at);
        }
    }
}
