using ZorGame;

namespace Q9Game;

/// <summary>
/// Would take the game logic from downloaded modules. This build runs none: it says so for each, and the game logic isn't
/// entered.
/// </summary>
public sealed class HotUpdateApp : BBehaviourSingleton<HotUpdateApp>
{
    private static readonly string[] s_modules = ["BattleCore.dll", "GameProto.dll", "GameLogic.dll"];

    public void InitInGameMode()
    {
        foreach (var module in s_modules) BLogger.Warning("dexx assembly file {0} failed", module + ".bytes");
    }
}
