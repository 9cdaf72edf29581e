/*
 * Keeps the one to three vertices of a 2D GJK search and finds which part of them lies nearest to
 * the origin. A caller adds a vertex, calls Solve, then reads the search direction or the witness
 * points. Solve drops vertices that don't contribute, moves the others to the front of V and gives
 * them weights that add up to 1, apart from rounding.
 */
namespace BattleCore.Physics2D;

/// <summary>The simplex of the GJK algorithm: reduced in each step to the part nearest to the origin.</summary>
internal sealed class Simplex
{
    /// <summary>
    /// Only the first Count entries are valid; those behind them are leftovers of earlier
    /// reductions.
    /// </summary>
    public readonly SimplexVertex[] V = new SimplexVertex[3];

    public int Count { get; private set; }

    /// <summary>
    /// Needs Count below 3. Solve makes room, except when the origin is inside the triangle.
    /// </summary>
    public void Add(in SimplexVertex vertex) => V[Count++] = vertex;

    /// <summary>Direction from the simplex towards the origin.</summary>
    public TSVector2 GetSearchDirection()
    {
        if (Count == 1)
            return -V[0].W;

        // Picks the perpendicular on the origin's side. For an edge from (-1, 1) to (3, 1) the
        // cross product is -4, which gives (0, -4), down to the origin.
        var edge = V[1].W - V[0].W;
        return MathUtils.Cross(edge, -V[0].W) > FP.Zero ? new TSVector2(-edge.y, edge.x) : new TSVector2(edge.y, -edge.x);
    }

    public void GetWitnessPoints(out TSVector2 pointA, out TSVector2 pointB)
    {
        pointA = V[0].WA;
        pointB = V[0].WB;
        if (Count == 1)
            return;

        pointA = V[0].WA * V[0].A + V[1].WA * V[1].A;
        pointB = V[0].WB * V[0].A + V[1].WB * V[1].A;
        // With three vertices the origin is inside and the shapes overlap, so both points are made
        // identical and rounding can't leave a distance between them.
        if (Count == 3)
            pointB = pointA += V[2].WA * V[2].A;
    }

    public void Solve()
    {
        if (Count == 2)
            Solve2();
        else if (Count == 3)
            Solve3();
    }

    private void Solve2()
    {
        var (d1, d2) = GetEdgeWeights(0, 1);
        if (d2 <= FP.Zero)
            ReduceTo(0);
        else if (d1 <= FP.Zero)
            ReduceTo(1);
        else
            ReduceTo(0, 1, d1, d2);
    }

    /// <summary>Checks the regions of the vertices before those of the edges; the first that contains the origin counts.</summary>
    private void Solve3()
    {
        var (d12_1, d12_2) = GetEdgeWeights(0, 1);
        var (d13_1, d13_2) = GetEdgeWeights(0, 2);
        var (d23_1, d23_2) = GetEdgeWeights(1, 2);
        // The signed area as a factor makes the weights independent of the winding. (-1, -1), (1,
        // -1), (0, 1) give 4, 4 and 8, thus 0.25, 0.25 and 0.5.
        var area = MathUtils.Cross(V[1].W - V[0].W, V[2].W - V[0].W);
        var d123_1 = area * MathUtils.Cross(V[1].W, V[2].W);
        var d123_2 = area * MathUtils.Cross(V[2].W, V[0].W);
        var d123_3 = area * MathUtils.Cross(V[0].W, V[1].W);

        if (d12_2 <= FP.Zero && d13_2 <= FP.Zero)
            ReduceTo(0);
        else if (d12_1 > FP.Zero && d12_2 > FP.Zero && d123_3 <= FP.Zero)
            ReduceTo(0, 1, d12_1, d12_2);
        else if (d13_1 > FP.Zero && d13_2 > FP.Zero && d123_2 <= FP.Zero)
            ReduceTo(0, 2, d13_1, d13_2);
        else if (d12_1 <= FP.Zero && d23_2 <= FP.Zero)
            ReduceTo(1);
        else if (d13_1 <= FP.Zero && d23_1 <= FP.Zero)
            ReduceTo(2);
        else if (d23_1 > FP.Zero && d23_2 > FP.Zero && d123_1 <= FP.Zero)
            ReduceTo(2, 1, d23_2, d23_1);
        else
            SetWeights(d123_1, d123_2, d123_3);
    }

    /// <summary>Barycentric weights, not normalized, of the origin's projection onto an edge.</summary>
    private (FP First, FP Second) GetEdgeWeights(int first, int second)
    {
        // An edge of length zero gives two zero weights, which Solve2 turns into a single vertex
        // before anything is divided.
        var edge = V[second].W - V[first].W;
        return (TSVector2.Dot(V[second].W, edge), -TSVector2.Dot(V[first].W, edge));
    }

    private void ReduceTo(int index)
    {
        V[0] = V[index];
        V[0].A = FP.One;
        Count = 1;
    }

    private void ReduceTo(int first, int second, FP partFirst, FP partSecond)
    {
        // Callers pass only positive parts, so the sum isn't zero.
        var inverse = FP.One / (partFirst + partSecond);
        (V[0], V[1]) = (V[first], V[second]);
        V[0].A = partFirst * inverse;
        V[1].A = partSecond * inverse;
        Count = 2;
    }

    private void SetWeights(FP part1, FP part2, FP part3)
    {
        var inverse = FP.One / (part1 + part2 + part3);
        V[0].A = part1 * inverse;
        V[1].A = part2 * inverse;
        V[2].A = part3 * inverse;
    }
}
