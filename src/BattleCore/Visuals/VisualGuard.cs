using ZorGame;

namespace BattleCore;

/// <summary>Keeps the errors of the host's views out of the simulation: they are reported, and the battle goes on.</summary>
internal static class VisualGuard
{
    public static void Report(string headline, Exception error)
    {
        string text = error.ToString();
        BattleContext.Driver.ReportException(headline, text);
        BLogger.Warning("{0}||{1}", headline, text);
    }
}
