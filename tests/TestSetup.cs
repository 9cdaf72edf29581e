using System.Net;
using System.Runtime.CompilerServices;
using Xunit.Sdk;
using Xunit.v3;

// The scene, the clocks and the game's services are one per process, so tests of one project run one after another.
[assembly: Parallelization(Mode = ParallelMode.None)]
[assembly: TestCollectionOrderer(typeof(SameOrder))]
[assembly: TestMethodOrderer(typeof(UnorderedTestMethodOrderer))]
[assembly: TestCaseOrderer(typeof(UnorderedTestCaseOrderer))]

/// <summary>
/// Runs the test classes by name, and the tests of a class in the order of its source. Otherwise the order would depend on the folder that the sources are in,
/// and a test could fail in some folders only, because of what another has left behind.
/// </summary>
internal sealed class SameOrder : ITestCollectionOrderer
{
    public IReadOnlyCollection<T> OrderTestCollections<T>(IReadOnlyCollection<T> classes) where T : ITestCollection =>
        [.. classes.OrderBy(static tests => tests.TestCollectionDisplayName, StringComparer.Ordinal)];
}

/// <summary>Timeouts for waiting on other threads and processes.</summary>
internal static class Timeouts
{
    /// <summary>Long enough for a busy machine.</summary>
    public static readonly TimeSpan Default = TimeSpan.FromMinutes(1);
}

/// <summary>Puts all temporary files of a test run into one folder, which is deleted at its end.</summary>
internal static class TemporaryFolder
{
    public static string Path { get; } = Directory.CreateTempSubdirectory("tests").FullName;

    [ModuleInitializer]
    internal static void Use()
    {
        foreach (var name in new[] { "TMPDIR", "TMP", "TEMP" })
            Environment.SetEnvironmentVariable(name, Path);

        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            try
            {
                Directory.Delete(Path, true);
            }
            catch (IOException)
            {
                // Another process is still writing.
            }
        };
    }
}

/// <summary>Starts local web servers for tests.</summary>
internal static class LocalWeb
{
    private const int c_mostTries = 100;

    /// <summary>A developer's web proxy doesn't reach this machine's servers.</summary>
    [ModuleInitializer]
    internal static void IgnoreProxy() => HttpClient.DefaultProxy = new WebProxy();

    /// <summary>Tries ports until one works, since a free port can be taken by another program at any time.</summary>
    public static HttpListener Listen(out int port)
    {
        for (var tries = 1;; tries++)
        {
            // Below the range that systems use for outgoing connections.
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
