using ZorGame;

namespace Q9Game;

/// <summary>Stands in for the loader of downloaded game logic: logs a warning for each module, and starts nothing.</summary>
public sealed class HotUpdateApp : BBehaviourSingleton<HotUpdateApp>
{
    private static readonly string[] s_modules = ["BattleCore.dll", "GameProto.dll", "GameLogic.dll"];

    public void InitInGameMode()
    {
        foreach (var module in s_modules)
            BLogger.Warning("dexx assembly file {0} failed", module + ".bytes");
    }
}
