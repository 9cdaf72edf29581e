using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Arranges its children in a circle, starting at the top.</summary>
public sealed class CircleLayoutGroup : Component
{
    public enum Direction
    {
        Right = 0,
        Left = 1,
    }

    public int m_radius { get; set; }

    /// <summary>Angle of the first child from the top, in degrees.</summary>
    public float m_rotate { get; set; }

    public Direction m_direction { get; set; }

    public void Reposition()
    {
        if (m_radius < 1)
            return;

        var side = m_direction == Direction.Right ? -1 : 1;
        for (var i = 0; i < Transform.ChildCount; i++)
        {
            var angle = side * Angles.ToRadians((360f / Transform.ChildCount * i) + m_rotate);
            Transform.Children[i].LocalPosition = new Vector3(-MathF.Sin(angle), MathF.Cos(angle), 0) * m_radius;
        }
    }

    protected override void OnEnable() => Reposition();
}
