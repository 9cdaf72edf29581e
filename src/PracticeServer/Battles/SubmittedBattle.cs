using net;

namespace PracticeServer;

/// <summary>A battle that a hero has submitted for its result. A repeated request gets the result of the first submission.</summary>
/// <param name="Party">Null after a solo battle.</param>
/// <param name="Time">When it was submitted, in server time.</param>
/// <param name="Begin">When it began, if <see cref="BattlePace.BeginOf"/> knows.</param>
public sealed record SubmittedBattle(OpenBattle Battle, Party? Party, CSFinLevelReq Request, Task<CSBattleCheckResult> Check, uint Time, TimeSpan? Begin = null)
{
    /// <summary>Fills the reply with the result; null until the battle was checked.</summary>
    public Action<CSFinLevelRes>? Answer { get; set; }
}
