using System.Numerics;

namespace Q9Game;

/// <summary>A player or a pet that moves over the floor in straight lines.</summary>
public abstract class JiangHuWalker(Vector2 place)
{
    /// <summary>Units of the map in a second at a speed of 1.</summary>
    private const float c_speedUnit = 10;

    private Vector2 m_pos = place;
    private Vector2? m_target;

    public bool IsMoving => m_target is not null;

    public bool FacesLeft { get; private set; }

    private static JiangHuDataMgr Map => JiangHuSys.Instance.JiangHuDataMgr;

    public Vector2 GetActorPos() => m_pos;

    /// <summary>Position relative to the middle of the floor.</summary>
    public Vector2 GetRelativeLocalUIPos() => m_pos - (Map.FloorSize / 2);

    /// <summary>Walks to a point from the position on this screen, even if the server's differs.</summary>
    public void WalkTo(Vector2 target) => m_target = target;

    public virtual void OnUpdate(float seconds)
    {
        if (m_target is not { } target)
            return;

        var way = target - m_pos;
        var step = Map.GetMapConfig().MoveSpeed * c_speedUnit * seconds;
        if (way == Vector2.Zero)
        {
            m_target = null;
            OnArrived();
            return;
        }

        if (MathF.Abs(way.X) > 1)
            FacesLeft = way.X < 0;

        m_pos = way.Length() <= step ? target : m_pos + (Vector2.Normalize(way) * step);
    }

    protected virtual void OnArrived()
    {
    }
}
