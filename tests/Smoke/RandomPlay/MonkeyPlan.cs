namespace Smoke;

[Flags]
internal enum Mood
{
    /// <summary>A new hero, as he comes.</summary>
    Poor = 0,

    /// <summary>The hero has level 20, has won the story and has plenty of everything.</summary>
    Rich = 1,

    /// <summary>The line breaks, lags and repeats itself.</summary>
    Trouble = 2,

    /// <summary>The server's midnight comes again and again.</summary>
    Days = 4,
}

/// <summary>What a monkey is to do: "7,3000,rich,trouble".</summary>
internal sealed record MonkeyPlan(int Seed, int Actions, Mood Mood)
{
    /// <returns>Null when it can't be understood.</returns>
    public static MonkeyPlan? Read(string? text) =>
        text?.Split(',', 3) is [var first, var second, var moods]
        && int.TryParse(first, out var seed) && int.TryParse(second, out var actions) && Enum.TryParse<Mood>(moods, ignoreCase: true, out var mood)
            ? new(seed, actions, mood)
            : null;
}
