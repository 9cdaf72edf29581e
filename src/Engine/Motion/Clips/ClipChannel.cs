namespace Engine;

/// <summary>How a clip's number changes the value that it animates.</summary>
internal enum ClipEffect
{
    /// <summary>Is added to it.</summary>
    Offset,

    /// <summary>Is added in degrees, and interpolated the shorter way round.</summary>
    Turn,

    /// <summary>Multiplies it.</summary>
    Factor,

    /// <summary>Replaces it.</summary>
    Value,

    /// <summary>Replaces it, and is never interpolated.</summary>
    Choice,
}

/// <summary>One animated value: a bone's turn, a node's opacity.</summary>
/// <param name="Target">The bone's name or the node's path; empty is the animated object itself.</param>
internal readonly record struct ClipChannel(string Target, string Property)
{
    public ClipEffect Effect { get; } = EffectOf(Property);

    /// <summary>The neutral value, with which a clip changes nothing: 1 for factors, else 0. Value and Choice have no neutral value.</summary>
    public float Rest => Effect == ClipEffect.Factor ? 1 : 0;

    /// <summary>Interpolates between two values of the channel.</summary>
    public float Blend(float from, float to, float part) => Effect switch
    {
        ClipEffect.Choice => part >= 0.5f ? to : from,
        ClipEffect.Turn when part < 1 => from + (Angles.Delta(from, to) * part),
        _ => from + ((to - from) * part),
    };

    private static ClipEffect EffectOf(string property) => property switch
    {
        "x" or "y" or "z" => ClipEffect.Offset,
        "rot" or "rotX" or "rotY" => ClipEffect.Turn,
        "scaleX" or "scaleY" or "red" or "green" or "blue" or "alpha" => ClipEffect.Factor,
        "active" or "sprite" or "order" => ClipEffect.Choice,
        _ => ClipEffect.Value,
    };
}
