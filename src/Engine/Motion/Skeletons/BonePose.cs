using System.Numerics;

namespace Engine;

/// <summary>Where a bone is in this frame, in units, and how its picture looks.</summary>
internal struct BonePose
{
    public Vector2 Position, Scale;

    /// <summary>Degrees.</summary>
    public float Rotation;
    public Vector4 Tint;

    /// <summary>Number of a clip's sprite; -1 shows the skin's.</summary>
    public int Sprite;
    public int Order;
    public bool IsShown;

    /// <summary>From the bone's own space into the figure's.</summary>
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

    public void Place(in Matrix3x2 parent)
    {
        World = Matrix3x2.CreateScale(Scale) * Matrix3x2.CreateRotation(Angles.ToRadians(Rotation));
        World.Translation = Position;
        World *= parent;
    }
}

/// <summary>The picture on a bone, as the skin gives it.</summary>
internal readonly record struct SkeletonPart(Rect Area, Vector4 Uv, Vector4 Color)
{
    private static readonly Vector4 s_purple = new(1, 0, 1, 1);

    /// <summary>A picture that can't be had shows as a purple copy of another part.</summary>
    public static SkeletonPart Make(Skeleton skeleton, Bone bone, Sprite sprite, Vector4 color) =>
        ReferenceEquals(sprite.Texture, skeleton.AnySprite.Texture)
            ? new SkeletonPart(AreaOf(sprite, bone), sprite.OuterUv, color)
            : new SkeletonPart(AreaOf(skeleton.AnySprite, bone), skeleton.AnySprite.OuterUv, s_purple);

    /// <summary>In the bone's own space.</summary>
    public static Rect AreaOf(Sprite sprite, Bone bone)
    {
        var size = sprite.Size / Sprite.PixelsPerUnit;
        return new Rect(-size * (bone.Pivot ?? sprite.Pivot), size);
    }
}
