namespace BattleCore;

/// <summary>Constants and functions of fixed-point numbers, for the battle's calculations.</summary>
public static class TSMath
{
    public static readonly FP Pi = FP.Pi;
    public static readonly FP PiOver2 = FP.PiOver2;
    public static readonly FP Epsilon = FP.Epsilon;
    public static readonly FP Deg2Rad = FP.Deg2Rad;
    public static readonly FP Rad2Deg = FP.Rad2Deg;
    public static readonly FP Infinity = FP.MaxValue;

    public static FP Max(FP a, FP b) => a <= b ? b : a;

    public static FP Min(FP a, FP b) => b <= a ? b : a;

    /// <summary>Limits a value to a range. If min is greater than max, values below min give min, all others max.</summary>
    public static FP Clamp(FP value, FP min, FP max) => value < min ? min : value <= max ? value : max;

    public static FP Clamp01(FP value) => Clamp(value, FP.Zero, FP.One);

    public static FP Lerp(FP a, FP b, FP t) => a + (b - a) * Clamp01(t);

    public static FP Sqrt(FP value) => FP.Sqrt(value);

    public static FP Sin(FP value) => FP.Sin(value);

    public static FP Cos(FP value) => FP.Cos(value);

    public static FP Atan(FP value) => FP.Atan(value);

    public static FP Atan2(FP y, FP x) => FP.Atan2(y, x);

    public static FP Floor(FP value) => FP.Floor(value);

    public static FP Ceiling(FP value) => FP.Ceiling(value);

    public static FP Round(FP value) => FP.Round(value);

    public static FP Abs(FP value) => FP.Abs(value);

    /// <summary>Moves a value towards a target like a critically damped spring, never past it. Uses 1 / (1 + x) for exp(-x).</summary>
    public static FP SmoothDamp(FP current, FP target, ref FP currentVelocity, FP smoothTime, FP maxSpeed, FP deltaTime)
    {
        smoothTime = Max(FP.EN4, smoothTime);
        var omega = 2 / smoothTime;
        var factor = FP.One / (FP.One + omega * deltaTime);
        var maxChange = maxSpeed * smoothTime;
        var change = Clamp(current - target, -maxChange, maxChange);
        var newTarget = current - change;
        var temp = (currentVelocity + omega * change) * deltaTime;
        currentVelocity = (currentVelocity - omega * temp) * factor;
        var output = newTarget + (change + temp) * factor;
        if (target - current > FP.Zero != output > target)
            return output;

        currentVelocity = FP.Zero;
        return target;
    }
}
