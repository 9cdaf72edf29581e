/*
 * Models a circle around the body's position, whose rotation has no effect: a ray hits where its
 * distance from the center first equals the radius.
 */
namespace BattleCore.Physics2D;

public sealed class CircleShape : Shape
{
    public CircleShape(FP radius) => Radius = radius;

    internal override AABB ComputeAABB(in Transform xf) => new AABB(xf.p, xf.p).Widen(Radius);

    internal override bool RayCast(out RayCastOutput output, in RayCastInput input, in Transform xf)
    {
        output = default;
        var start = input.Point1 - xf.p;
        var way = input.Point2 - input.Point1;
        var b = start.LengthSquared() - Radius * Radius;
        var c = TSVector2.Dot(start, way);
        var rr = way.LengthSquared();
        // Quarter of the discriminant; negative if the line misses. For radius 1, start (-3, 0)
        // and way (4, 0): 144 - 16 * 8 = 16, so a = 8 and the fraction is 0.5.
        var sigma = c * c - rr * b;
        if (sigma < FP.Zero || rr < Settings.Epsilon)
            return false;

        var a = -(c + FP.Sqrt(sigma));
        // A start inside the circle makes the root exceed |c|, so a is negative and the ray
        // misses.
        if (a < FP.Zero || a > input.MaxFraction * rr)
            return false;

        var fraction = a / rr;
        output = new RayCastOutput(fraction, (start + fraction * way).normalized);
        return true;
    }
}
