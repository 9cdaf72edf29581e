using net;

namespace PracticeServer;

/// <summary>A battle that a hero has handed in. Who asks for its result again gets that of the first record, whatever he sends.</summary>
/// <param name="Party">Null for who fought alone.</param>
/// <param name="Time">Of its end.</param>
public sealed record HandIn(OpenBattle Battle, Party? Party, CSFinLevelReq Request, Task<CSBattleCheckResult> Check, uint Time)
{
    /// <summary>Fills the reply; null until the battle is settled.</summary>
    public Action<CSFinLevelRes>? Answer { get; set; }
}
