using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>Services that the shadow battle (see <see cref="BattleNativeStepDebugger"/>) needs from the program that started the real one.</summary>
public interface IStepDebugHost
{
    /// <summary>
    /// Returns the battle's start parameters after converting them to the message format and back, as another client would
    /// receive them, and the random seed.
    /// </summary>
    bool CopyStartParam(Battle battle, [NotNullWhen(true)] out StartLevelParam? startParam, out int randomSeed);

    /// <summary>Saves the record of the battle so far, to analyse a difference.</summary>
    void SaveCurBattleRecord();
}
