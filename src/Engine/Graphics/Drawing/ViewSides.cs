using System.Numerics;
using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>The four sides of what a camera sees, held side by side so that all are tested at once.</summary>
internal readonly struct ViewSides
{
    private readonly Vector4 m_x, m_y, m_z, m_offset;

    /// <param name="distance">From the position to the right and left sides, and to the upper and lower ones.</param>
    public ViewSides(Vector3 position, Vector3 right, Vector3 left, Vector3 top, Vector3 bottom, Vector2 distance)
    {
        m_x = new Vector4(right.X, left.X, top.X, bottom.X);
        m_y = new Vector4(right.Y, left.Y, top.Y, bottom.Y);
        m_z = new Vector4(right.Z, left.Z, top.Z, bottom.Z);
        m_offset = new Vector4(distance.X, distance.X, distance.Y, distance.Y) - Along(position);
    }

    public bool MayShow(Rect rect, in Matrix4x4 place)
    {
        var half = rect.Size / 2;
        var center = m_offset + Along(Vector3.Transform(new Vector3(rect.Min + half, 0), place));
        var reach = Vector4.Abs(Along(new Vector3(place.M11, place.M12, place.M13) * half.X))
            + Vector4.Abs(Along(new Vector3(place.M21, place.M22, place.M23) * half.Y));
        return Vector128.GreaterThanOrEqualAll((center + reach).AsVector128(), Vector128<float>.Zero);
    }

    private Vector4 Along(Vector3 v) => (m_x * v.X) + (m_y * v.Y) + (m_z * v.Z);
}
