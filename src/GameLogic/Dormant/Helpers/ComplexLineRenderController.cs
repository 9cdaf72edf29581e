using System.Numerics;
using Engine;

namespace Q9Game;

public enum CurveType
{
    /// <summary>One arch of a cosine, in spite of the name.</summary>
    Ctan = 0,
    Sin = 1,
    Cos = 2,
    Tan = 3,
}

public enum LineType
{
    /// <summary>The curve that <see cref="CurveType"/> selects.</summary>
    TwoD = 0,
    /// <summary>Lightning.</summary>
    ThreeD = 1,
}

/// <summary>Draws an arc or a wave between two points, or lightning that changes each time.</summary>
public sealed class ComplexLineRenderController : Component, ILineRenderController
{
    private const float c_minLength = 0.001f;

    /// <summary>Largest sideways offset of a point of the lightning.</summary>
    private const float c_scatter = 10;

    private Vector3 m_startPoint, m_endPoint;
    private int m_pointCount;

    /// <summary>Number of points between the ends.</summary>
    public int lineRenderInsideCount { get; set; } = 10;

    /// <summary>Number of end points.</summary>
    public int LineRenderCOunt { get; set; } = 2;

    /// <summary>Height of the wave in units.</summary>
    public float scaleCircla { get; set; } = 1;

    /// <summary>Number of waves.</summary>
    public float circlaNum { get; set; } = 1;

    public CurveType typeCurve { get; set; }

    public LineType typeLine { get; set; }

    public Vector3 StartPointOffset { get; set; }

    public Vector3 EndPointOffset { get; set; }

    public void BeginSetPoint() => m_pointCount = 0;

    /// <summary>Adds the start point, then the end point. Further points are ignored.</summary>
    public void AddPoint(Vector3 pos)
    {
        if (m_pointCount == 0)
            m_startPoint = pos + StartPointOffset;
        else if (m_pointCount == 1)
            m_endPoint = pos + EndPointOffset;

        m_pointCount++;
    }

    public void EndSetPoint() => RenderLine();

    protected override void Start() => RenderLine();

    private void RenderLine()
    {
        var line = SceneObject.GetOrAdd<LineRenderer>();
        var count = line.PointCount = lineRenderInsideCount + LineRenderCOunt;
        var length = Math.Max(c_minLength, Vector3.Distance(m_startPoint, m_endPoint));
        var direction = (m_endPoint - m_startPoint) / length;
        for (var i = 0; i < count; i++)
        {
            var along = length / (count - 1) * i;
            line[i] = typeLine == LineType.ThreeD ? GetLightningPoint(direction, along) : GetWavePoint(direction, along, length);
        }
    }

    private Vector3 GetWavePoint(Vector3 direction, float along, float length)
    {
        var rise = m_endPoint.Y - m_startPoint.Y;
        var height = (HeightAt(circlaNum * ((along * 2 / length) - 1)) * scaleCircla) + (rise * along / length);
        return m_startPoint + (direction * (along - (rise * height / length))) + new Vector3(0, height, 0);
    }

    /// <param name="part">Position in a single wave, from -1 at its start to 1 at its end.</param>
    private float HeightAt(float part) => typeCurve switch
    {
        CurveType.Ctan => MathF.Cos(part * MathF.PI / 2),
        CurveType.Cos => MathF.Cos((part + 0.5f) * MathF.PI),
        CurveType.Tan => MathF.Tan(part * MathF.PI),
        _ => MathF.Sin(part * MathF.PI),
    };

    private Vector3 GetLightningPoint(Vector3 direction, float along) => m_startPoint
        + new Vector3(DEngineUtil.RandomRangeFloat(-c_scatter, c_scatter), DEngineUtil.RandomRangeFloat(-c_scatter, c_scatter), direction.Z * along);
}
