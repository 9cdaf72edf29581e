/*
 * Works on the differences between points of B and points of A, where the distance of the shapes
 * is the distance to the origin. It starts with one arbitrary pair of vertices, and each step
 * reduces the simplex to the part nearest the origin and adds the pair that lies farthest towards
 * it. When no step can improve the result, the simplex yields the closest points, and the radii
 * are subtracted last.
 */
namespace BattleCore.Physics2D;

/// <summary>Finds the closest points of two convex shapes (GJK), for <see cref="TimeOfImpact"/>. Unused by battles.</summary>
public static class Distance
{
    private const int c_maxIterations = 20;

    public static DistanceOutput ComputeDistance(in DistanceInput input) => ComputeDistance(input, out _);

    internal static DistanceOutput ComputeDistance(in DistanceInput input, out Simplex simplex)
    {
        simplex = new Simplex();
        simplex.Add(CreateVertex(input, 0, 0));
        var iterations = 0;
        while (iterations < c_maxIterations)
        {
            // Vertices from before this step count as visited, also those that the step drops.
            var before = (SimplexVertex[])simplex.V.Clone();
            var countBefore = simplex.Count;
            simplex.Solve();
            // Three remaining vertices enclose the origin, so the shapes overlap.
            if (simplex.Count == 3)
                break;

            var direction = simplex.GetSearchDirection();
            // The origin lies practically on the simplex, so there is no usable direction to
            // search in.
            if (direction.LengthSquared() < Settings.EpsilonSqr)
                break;

            iterations++;
            // A difference B - A is farthest along the direction where B is farthest along it and
            // A farthest against it. The directions are rotated back because the proxies hold
            // local vertices.
            var vertex = CreateVertex(
                input,
                input.ProxyA.GetSupport(MathUtils.MulT(input.TransformA.q, -direction)),
                input.ProxyB.GetSupport(MathUtils.MulT(input.TransformB.q, direction)));
            if (Array.Exists(before[..countBefore], v => v.IndexA == vertex.IndexA && v.IndexB == vertex.IndexB))
                break;

            simplex.Add(vertex);
        }

        simplex.GetWitnessPoints(out var pointA, out var pointB);
        var output = new DistanceOutput(TSVector2.Distance(pointA, pointB), pointA, pointB, iterations);
        return input.UseRadii ? SubtractRadii(output, input.ProxyA.Radius, input.ProxyB.Radius) : output;
    }

    private static SimplexVertex CreateVertex(in DistanceInput input, int indexA, int indexB) => new(
        indexA,
        indexB,
        MathUtils.Mul(input.TransformA, input.ProxyA.Vertices[indexA]),
        MathUtils.Mul(input.TransformB, input.ProxyB.Vertices[indexB]));

    /// <summary>Subtracts the radii of both shapes. Overlapping shapes get distance 0 and one common point.</summary>
    private static DistanceOutput SubtractRadii(in DistanceOutput output, FP radiusA, FP radiusB)
    {
        var radii = radiusA + radiusB;
        // The second condition also covers shapes without radii that touch, for which no normal
        // could be computed.
        if (output.Distance <= radii || output.Distance <= Settings.Epsilon)
        {
            var middle = FP.Half * (output.PointA + output.PointB);
            return output with { Distance = FP.Zero, PointA = middle, PointB = middle };
        }

        // With points (0,0) and (5,0) and radii 1 and 2, the distance becomes 2 and the points
        // (1,0) and (3,0).
        var normal = (output.PointB - output.PointA).normalized;
        return output with
        {
            Distance = output.Distance - radii,
            PointA = output.PointA + radiusA * normal,
            PointB = output.PointB - radiusB * normal,
        };
    }
}
