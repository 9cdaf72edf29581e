using System.Net;
using System.Runtime.CompilerServices;

// The scene, the clocks and the game's services are one per process, so tests of one project run one after another.
[assembly: CollectionBehavior(DisableTestParallelization = true)]

/// <summary>For what runs beside a test.</summary>
internal static class Patience
{
    /// <summary>Nothing more is hoped for then, on a busy machine either.</summary>
    public static readonly TimeSpan Limit = TimeSpan.FromMinutes(1);
}

/// <summary>All temporary files of a test run lie in one folder, which goes with it.</summary>
internal static class TemporaryFolder
{
    [ModuleInitializer]
    internal static void Make()
    {
        var folder = Directory.CreateTempSubdirectory("tests").FullName;
        foreach (var name in new[] { "TMPDIR", "TMP", "TEMP" }) Environment.SetEnvironmentVariable(name, folder);
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            try
            {
                Directory.Delete(folder, true);
            }
            catch (IOException)
            {
                // Somebody still writes.
            }
        };
    }
}

/// <summary>Web servers on this machine.</summary>
internal static class LocalWeb
{
    private const int c_mostTries = 100;

    /// <summary>A port that is free now can be another program's in the next moment, so each is tried.</summary>
    public static HttpListener Listen(out int port)
    {
        for (var tries = 1;; tries++)
        {
            // Below those that systems give to connections.
            port = Random.Shared.Next(20_000, 32_000);
            var listener = new HttpListener { Prefixes = { $"http://127.0.0.1:{port}/" } };
            try
            {
                listener.Start();
                return listener;
            }
            catch (HttpListenerException) when (tries < c_mostTries)
            {
            }
        }
    }
}
