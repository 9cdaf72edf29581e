namespace Engine;

/// <summary>How a movement speeds up and slows down.</summary>
public enum Ease
{
    Linear,
    InQuad,
    OutQuad,
    InOutQuad,
    InCubic,
    OutCubic,
    InOutCubic,
    InQuint,
    OutQuint,
    InOutQuint,
    InExpo,
    OutExpo,
    InOutExpo,

    /// <summary>Swings before it leaves or after it has arrived.</summary>
    InElastic,
    OutElastic,
    InOutElastic,

    /// <summary>Draws back first, or goes a little too far.</summary>
    InBack,
    OutBack,
    InOutBack,
}

/// <summary>Calculates the easings.</summary>
public static class Easing
{
    /// <summary>Makes the movement go back or too far by a tenth of the way.</summary>
    private const float c_backReach = 1.70158f;

    /// <summary>Duration of a swing, as a fraction of the whole time.</summary>
    private const float c_elasticPeriod = 0.3f;

    /// <summary>Returns the eased progress for a part of the time, both from 0 to 1; some easings go beyond.</summary>
    public static float At(this Ease ease, float time)
    {
        if (ease == Ease.Linear || time is <= 0 or >= 1)
            return Math.Clamp(time, 0, 1);

        // Only the "in" variant is calculated: "out" is the same backwards, "in and out" half of each.
        var (family, way) = Math.DivRem((int)ease - 1, 3);
        return way switch
        {
            0 => EaseIn(family, time),
            1 => 1 - EaseIn(family, 1 - time),
            _ => time < 0.5f ? EaseIn(family, time * 2) / 2 : 1 - (EaseIn(family, 2 - (time * 2)) / 2),
        };
    }

    /// <summary>Returns the progress of the variant that only speeds up, such as InQuad or InCubic.</summary>
    private static float EaseIn(int family, float t) => family switch
    {
        0 => t * t,
        1 => t * t * t,
        2 => t * t * t * t * t,
        3 => MathF.Pow(2, 10 * (t - 1)),
        4 => -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1 - (c_elasticPeriod / 4)) * MathF.Tau / c_elasticPeriod),
        _ => t * t * (((c_backReach + 1) * t) - c_backReach),
    };
}
