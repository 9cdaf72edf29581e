using System.Collections.Concurrent;
using Engine;
using PracticeServer;

namespace Smoke;

/// <summary>Collects errors and warnings from the game's log, and what fails in its server. All fail the run, except a few expected warnings.</summary>
internal sealed class LogWatch : IDisposable
{
    private string[] m_expected =
    [
        "no font of this system has the character", // Depends on the fonts installed.
        "heat beat timeout: 1", // Happens on a busy machine. Two in a row lose the connection.
        "skill cmd again", // The battle repeated an offer before the answer arrived.
    ];

    private readonly ConcurrentQueue<string> m_warnings = [];

    public LogWatch() => Log.Written += OnLogWritten;

    /// <summary>The first error.</summary>
    public string? Error { get; private set; }

    /// <summary>Distinct warnings, without their times.</summary>
    public string[] Warnings => [.. m_warnings.Distinct()];

    public void Dispose() => Log.Written -= OnLogWritten;

    /// <summary>Counts a fault of the server as an error of the game, which itself only tells the player that something has failed, and goes on.</summary>
    public void WatchServer(GameServer server) => server.Failed += fault => Error ??= $"the server has failed: {fault}";

    /// <summary>Ignores lines that contain one of these texts from now on.</summary>
    public void Allow(string[] words) => m_expected = [.. m_expected, .. words];

    /// <summary>Throws if the game has logged an error or a warning.</summary>
    public void Check()
    {
        if (Error is not null)
            throw new StuckException(Error);

        if (Warnings is { Length: > 0 } warnings)
            throw new StuckException($"the game has warned: {string.Join("; ", warnings)}");
    }

    private void OnLogWritten(LogLevel level, string line)
    {
        if (level == LogLevel.Info || m_expected.Any(words => line.Contains(words, StringComparison.Ordinal)))
            return;

        Console.Error.WriteLine($"{level}: {line}");

        // The client logs each warning a second time as an error.
        if (level == LogLevel.Warning)
            m_warnings.Enqueue(line.Split('\n')[0].Split('|')[^1]);
        else if (!line.StartsWith("WARNING", StringComparison.Ordinal))
            Error ??= line;
    }
}
