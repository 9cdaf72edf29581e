using System.Collections.Concurrent;
using Engine;

namespace Smoke;

/// <summary>Hears the game's log. A warning is a fault as an error is, unless it is one of a few that say nothing about the game.</summary>
internal sealed class LogWatch : IDisposable
{
    private string[] m_ordinary =
    [
        "no font of this system has the character", // Fonts for Chinese are the machine's affair.
        "heat beat timeout: 1", // A busy machine misses one beat. Two lose the line.
        "skill cmd again", // The battle has repeated an offer whose answer was still on its way.
    ];

    private readonly ConcurrentQueue<string> m_warnings = [];

    public LogWatch() => Log.Written += Hear;

    /// <summary>The first.</summary>
    public string? Error { get; private set; }

    /// <summary>Each once, without its time.</summary>
    public string[] Warnings => [.. m_warnings.Distinct()];

    public void Dispose() => Log.Written -= Hear;

    /// <summary>What holds these words is no fault from now on.</summary>
    public void Allow(string[] words) => m_ordinary = [.. m_ordinary, .. words];

    /// <summary>Throws if the game has logged an error or a warning.</summary>
    public void Check()
    {
        if (Error is not null) throw new StuckException(Error);
        if (Warnings is { Length: > 0 } warnings) throw new StuckException($"the game has warned: {string.Join("; ", warnings)}");
    }

    private void Hear(LogLevel level, string line)
    {
        if (level == LogLevel.Info || m_ordinary.Any(words => line.Contains(words, StringComparison.Ordinal))) return;
        Console.Error.WriteLine($"{level}: {line}");

        // The client writes its warnings a second time among the errors.
        if (level == LogLevel.Warning) m_warnings.Enqueue(line.Split('\n')[0].Split('|')[^1]);
        else if (!line.StartsWith("WARNING", StringComparison.Ordinal)) Error ??= line;
    }
}
