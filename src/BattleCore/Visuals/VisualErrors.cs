using ZorGame;

namespace BattleCore;

/// <summary>Reports an exception thrown by a view callback. The caller has caught it, so the battle continues.</summary>
internal static class VisualErrors
{
    public static void Report(string headline, Exception error)
    {
        var text = error.ToString();
        BattleContext.Driver.ReportException(headline, text);
        BLogger.Warning("{0}||{1}", headline, text);
    }
}
