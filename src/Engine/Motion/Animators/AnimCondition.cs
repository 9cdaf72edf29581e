/*
 * Parses one word of a state's condition list into a comparison between a parameter, found by its
 * name's hash, and a number.
 */
namespace Engine;

/// <summary>A test of one parameter: "Moving", "!Death", "SkillIndex=2", "ImpactId>0".</summary>
internal readonly record struct AnimCondition(int Parameter, string Operator, float Value)
{
    /// <summary>Longer ones come first, because they contain the others.</summary>
    private static readonly string[] s_operators = ["!=", ">=", "<=", "=", ">", "<"];

    public bool IsMet(AnimParameters parameters)
    {
        var value = parameters.Get(Parameter);
        return Operator switch
        {
            "=" => value == Value,
            "!=" => value != Value,
            ">" => value > Value,
            "<" => value < Value,
            ">=" => value >= Value,
            _ => value <= Value,
        };
    }

    public static AnimCondition? Parse(string text)
    {
        foreach (var op in s_operators)
        {
            var at = text.IndexOf(op, StringComparison.Ordinal);
            // The operator needs a name before it; when no number follows it, the result is null,
            // which the controller reports and drops.
            if (at > 0)
                return Curve.ParseNumber(text.AsSpan(at + op.Length)) is { } value ? new AnimCondition(Animator.Hash(text[..at]), op, value) : null;
        }

        // "Moving" holds for any value but 0, "!Death" only for 0, which a parameter that was
        // never set also yields.
        return text.StartsWith('!') ? new AnimCondition(Animator.Hash(text[1..]), "=", 0) : new AnimCondition(Animator.Hash(text), "!=", 0);
    }
}
