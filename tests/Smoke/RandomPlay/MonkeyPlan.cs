namespace Smoke;

[Flags]
internal enum Conditions
{
    /// <summary>A new hero.</summary>
    Poor = 0,

    /// <summary>The hero has level 20, has won the story and has plenty of everything.</summary>
    Rich = 1,

    /// <summary>The connection has faults: drops, delays and repeated replies.</summary>
    Trouble = 2,

    /// <summary>The server's clock jumps to midnight from time to time.</summary>
    Days = 4,
}

/// <summary>Options of random play, written as "7,3000,rich,trouble".</summary>
internal sealed record MonkeyPlan(int Seed, int Actions, Conditions Conditions)
{
    /// <returns>Null if the text is invalid.</returns>
    public static MonkeyPlan? Read(string? text) =>
        text?.Split(',', 3) is [var first, var second, var third]
        && int.TryParse(first, out var seed) && int.TryParse(second, out var actions) && Enum.TryParse<Conditions>(third, ignoreCase: true, out var conditions)
            ? new(seed, actions, conditions)
            : null;
}
