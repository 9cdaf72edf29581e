namespace BattleCore;

/// <summary>The border of a player's view, where some of his bullets are reflected.</summary>
public readonly record struct ViewBorder(TSVector2 Min, TSVector2 Max)
{
    public bool Contains(in TSVector2 pos) => pos.x >= Min.x && pos.x <= Max.x && pos.y >= Min.y && pos.y <= Max.y;

    /// <summary>Returns the normal of the first border that the movement crosses, checked in the order left, upper, right, lower.</summary>
    public bool Reflect(in TSVector2 from, in TSVector2 to, out TSVector normal)
    {
        var upperLeft = new TSVector2(Min.x, Max.y);
        var lowerRight = new TSVector2(Max.x, Min.y);
        normal = IsLineIntersection(from, to, Min, upperLeft) ? TSVector.right
            : IsLineIntersection(from, to, upperLeft, Max) ? TSVector.back
            : IsLineIntersection(from, to, Max, lowerRight) ? TSVector.left
            : IsLineIntersection(from, to, lowerRight, Min) ? TSVector.forward
            : TSVector.zero;
        return normal != TSVector.zero;
    }

    /// <summary>Whether two segments cross. Parallel ones don't. The order of the products is part of the simulation.</summary>
    private static bool IsLineIntersection(in TSVector2 a, in TSVector2 b, in TSVector2 c, in TSVector2 d)
    {
        if (a == b || c == d)
            return false;

        var den = (b.y - a.y) * (c.x - d.x) - (b.x - a.x) * (c.y - d.y);
        if (den == FP.Zero)
            return false;

        var x = ((b.x - a.x) * (c.x - d.x) * (c.y - a.y) - c.x * (b.x - a.x) * (c.y - d.y) + a.x * (b.y - a.y) * (c.x - d.x)) / den;
        var y = ((b.y - a.y) * (c.y - d.y) * (c.x - a.x) - c.y * (b.y - a.y) * (c.x - d.x) + a.y * (b.x - a.x) * (c.y - d.y))
            / ((b.x - a.x) * (c.y - d.y) - (b.y - a.y) * (c.x - d.x));
        return (x - a.x) * (x - b.x) <= FP.Zero && (x - c.x) * (x - d.x) <= FP.Zero
            && (y - a.y) * (y - b.y) <= FP.Zero && (y - c.y) * (y - d.y) <= FP.Zero;
    }
}
