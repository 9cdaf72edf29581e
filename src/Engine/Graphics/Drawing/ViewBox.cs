using System.Numerics;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>An axis-aligned box in world space, for culling.</summary>
internal readonly struct ViewBox(Vector3 center, Vector3 half)
{
    private readonly Vector4 m_center = new(center, 0);

    /// <summary>Half the size. The fourth part is infinite, because it doesn't count.</summary>
    private readonly Vector4 m_half = new(half, float.PositiveInfinity);

    public bool MayShow(Rect rect, in Matrix4x4 place) =>
        MayShow(place.W + (place.X * rect.Min.X) + (place.Y * rect.Min.Y), place.X * rect.Size.X, place.Y * rect.Size.Y);

    /// <summary>Whether a quad may be in view, given by a corner and its two sides.</summary>
    public bool MayShow(Vector4 corner, Vector4 right, Vector4 up)
    {
        var distance = Vector4.Abs(corner + ((right + up) * 0.5f) - m_center);
        var reach = (Vector4.Abs(right) + Vector4.Abs(up)) * 0.5f;
        return Vector128.LessThanOrEqualAll(distance.AsVector128(), (reach + m_half).AsVector128());
    }
}
