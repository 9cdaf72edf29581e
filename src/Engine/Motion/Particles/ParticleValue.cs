namespace Engine;

/// <summary>A start value of new particles: constant, random between two, or a curve over the system's time.</summary>
public readonly record struct ParticleValue(float Low, float High, Curve? OverTime = null)
{
    public static implicit operator ParticleValue(float value) => new(value, value);

    /// <summary>Returns the start value of a new particle.</summary>
    /// <param name="time">Of the system, in seconds.</param>
    public float Pick(float time, Random random) => OverTime is not null ? OverTime.At(time) : Low + ((High - Low) * random.NextSingle());

    /// <summary>Reads "0.5", "0.5..1" or a curve.</summary>
    public static ParticleValue? Parse(string text)
    {
        var dots = text.IndexOf("..", StringComparison.Ordinal);
        if (dots < 0)
        {
            if (Curve.ParseNumber(text) is { } value)
                return new ParticleValue(value, value);

            return Curve.Parse(text) is { } curve ? new ParticleValue(0, 0, curve) : null;
        }

        return Curve.ParseNumber(text.AsSpan(0, dots)) is { } low && Curve.ParseNumber(text.AsSpan(dots + 2)) is { } high ? new ParticleValue(low, high) : null;
    }
}

/// <summary>Particles that are emitted at once.</summary>
/// <param name="Time">Seconds in the system's cycle.</param>
public readonly record struct ParticleBurst(float Time, ParticleValue Count)
{
    /// <summary>Reads "0.5:10" or "0.5:10..20".</summary>
    public static ParticleBurst? Parse(string text)
    {
        var colon = text.IndexOf(':');
        return colon > 0 && Curve.ParseNumber(text.AsSpan(0, colon)) is { } time && ParticleValue.Parse(text[(colon + 1)..]) is { } count
            ? new ParticleBurst(time, count)
            : null;
    }
}
