using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>Draws the lines of its object and its children through given points, or between two objects.</summary>
public sealed class LineRenderController : Component, ILineRenderController
{
    private readonly List<Vector3> m_listPoint = [];
    private List<LineRenderer>? m_lines;

    /// <summary>If both ends are set, the line connects them.</summary>
    public Transform? Head { get; set; }

    public Transform? Tail { get; set; }

    public void BeginSetPoint() => m_listPoint.Clear();

    public void AddPoint(Vector3 pos) => m_listPoint.Add(pos);

    public void EndSetPoint()
    {
        m_lines ??= SceneObject.GetAllInChildren<LineRenderer>(true);
        foreach (var line in m_lines)
        {
            line.PointCount = m_listPoint.Count;
            for (var i = 0; i < m_listPoint.Count; i++)
                line[i] = m_listPoint[i];
        }
    }

    protected override void LateUpdate()
    {
        if (Head != null && Tail != null)
            ((ILineRenderController)this).SetPosition(Head.Position, Tail.Position);
    }
}
