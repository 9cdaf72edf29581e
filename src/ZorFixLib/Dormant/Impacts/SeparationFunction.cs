/*
 * The constructor fixes an axis from the closest points at one time. FindMinSeparation then finds
 * the vertices that are nearest along that axis at a given time, and Evaluate measures the same
 * pair at other times, so that a caller can follow one pair through the movement. A positive
 * result means a gap along the axis, a negative one an overlap.
 */
namespace BattleCore.Physics2D;

/// <summary>The separation of two moving shapes along an axis that is attached to one of them.</summary>
internal readonly struct SeparationFunction
{
    private readonly DistanceProxy _proxyA;
    private readonly DistanceProxy _proxyB;
    private readonly Sweep _sweepA;
    private readonly Sweep _sweepB;
    private readonly Type _type;
    /// <summary>
    /// Middle of the face, in the coordinates of the shape that owns it; not set for Type.Points.
    /// </summary>
    private readonly TSVector2 _localPoint;
    /// <summary>
    /// In world coordinates for Type.Points, otherwise in those of the shape that owns the face.
    /// </summary>
    private readonly TSVector2 _axis;

    /// <summary>Chooses the axis from the closest points at the given time.</summary>
    public SeparationFunction(Simplex closest, DistanceProxy proxyA, in Sweep sweepA, DistanceProxy proxyB, in Sweep sweepB, FP time)
    {
        _proxyA = proxyA;
        _sweepA = sweepA;
        _proxyB = proxyB;
        _sweepB = sweepB;
        var xfA = sweepA.GetTransform(time);
        var xfB = sweepB.GetTransform(time);
        var v0 = closest.V[0];
        var v1 = closest.V[1];
        // One pair gives the line between two points. If both pairs share A's vertex, as (2,0) and
        // (2,1) do, the edge 0-1 belongs to B; otherwise A's edge is used.
        if (closest.Count == 1)
        {
            _type = Type.Points;
            _axis = (v0.WB - v0.WA).normalized;
        }
        else if (v0.IndexA == v1.IndexA)
        {
            _type = Type.FaceB;
            (_localPoint, _axis) = GetFace(proxyB, v0.IndexB, v1.IndexB, xfB, v0.WA);
        }
        else
        {
            _type = Type.FaceA;
            (_localPoint, _axis) = GetFace(proxyA, v0.IndexA, v1.IndexA, xfA, v0.WB);
        }
    }

    private enum Type
    {
        Points,
        FaceA,
        FaceB,
    }

    /// <summary>Returns the smallest separation at a time, and the vertices where it occurs.</summary>
    public FP FindMinSeparation(out int indexA, out int indexB, FP time)
    {
        var xfA = _sweepA.GetTransform(time);
        var xfB = _sweepB.GetTransform(time);
        var normal = GetNormal(xfA, xfB);
        // The index -1 stands for the face's midpoint. The other shape is searched against the
        // normal, because its nearest vertex lies there.
        indexA = _type == Type.FaceA ? -1 : _proxyA.GetSupport(MathUtils.MulT(xfA.q, _type == Type.FaceB ? -normal : normal));
        indexB = _type == Type.FaceB ? -1 : _proxyB.GetSupport(MathUtils.MulT(xfB.q, -normal));
        return GetSeparation(indexA, indexB, xfA, xfB, normal);
    }

    /// <summary>
    /// Takes the indices from FindMinSeparation, including -1.
    /// </summary>
    public FP Evaluate(int indexA, int indexB, FP time)
    {
        var xfA = _sweepA.GetTransform(time);
        var xfB = _sweepB.GetTransform(time);
        return GetSeparation(indexA, indexB, xfA, xfB, GetNormal(xfA, xfB));
    }

    /// <summary>The midpoint of an edge and its normal, which points towards the other shape.</summary>
    private static (TSVector2 LocalPoint, TSVector2 Axis) GetFace(DistanceProxy proxy, int first, int second, in Transform xf, in TSVector2 other)
    {
        var edge = proxy.Vertices[second] - proxy.Vertices[first];
        var axis = new TSVector2(edge.y, -edge.x).normalized;
        var localPoint = FP.Half * (proxy.Vertices[first] + proxy.Vertices[second]);
        // For an edge from (0,0) to (2,0) in an unmoved shape the axis is (0,-1). With the other
        // point at (1,3) the product is -3, so the axis is flipped to (0,1).
        var isAway = TSVector2.Dot(other - MathUtils.Mul(xf, localPoint), MathUtils.Mul(xf.q, axis)) < FP.Zero;
        return (localPoint, isAway ? -axis : axis);
    }

    /// <summary>
    /// A face's axis turns with its shape, so only the rotation is applied.
    /// </summary>
    private TSVector2 GetNormal(in Transform xfA, in Transform xfB) => _type switch
    {
        Type.FaceA => MathUtils.Mul(xfA.q, _axis),
        Type.FaceB => MathUtils.Mul(xfB.q, _axis),
        _ => _axis,
    };

    private FP GetSeparation(int indexA, int indexB, in Transform xfA, in Transform xfB, in TSVector2 normal)
    {
        var pointA = MathUtils.Mul(xfA, indexA < 0 ? _localPoint : _proxyA.Vertices[indexA]);
        var pointB = MathUtils.Mul(xfB, indexB < 0 ? _localPoint : _proxyB.Vertices[indexB]);
        // The normal of a face of B points towards A, so the difference is reversed to keep the
        // sign's meaning.
        return TSVector2.Dot(_type == Type.FaceB ? pointA - pointB : pointB - pointA, normal);
    }
}
