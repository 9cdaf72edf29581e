using System.Diagnostics.CodeAnalysis;

namespace BattleCore;

/// <summary>What the shadow battle needs of the program that started the real one.</summary>
public interface IStepDebugHost
{
    /// <summary>
    /// The battle's start parameters after a trip through their message form and back, as another client would get them, and
    /// the seed that goes with them.
    /// </summary>
    bool CopyStartParam(Battle battle, [NotNullWhen(true)] out StartLevelParam? startParam, out int randomSeed);

    /// <summary>Saves the battle so far, so that a difference can be looked into.</summary>
    void SaveCurBattleRecord();
}
