/*
 * Runs DownloadMgr against a local server that serves three small files from a temporary folder.
 * The test queues four downloads, sorts them, starts them and calls Update until four results are
 * reported. It then compares the order of the results, the requests and the files left on disk.
 */
using Engine;
using Q9Game;

namespace Startup.Tests;

public sealed class DownloadMgrTests : IDisposable
{
    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    private readonly UpdateServer m_server;
    private readonly List<string> m_told = [];

    public DownloadMgrTests()
    {
        m_server = new UpdateServer(m_folder);
        foreach (var name in new[] { "a", "b", "c" })
            File.WriteAllText(Path.Combine(m_folder, name), name);
    }

    public void Dispose()
    {
        // The server goes first, because it serves the folder deleted below.
        m_server.Dispose();
        EngineLoop.Reset();
        Directory.Delete(m_folder, true);
    }

    [Fact]
    public void Urgent_files_are_downloaded_first_and_missing_ones_given_up()
    {
        var now = 0.0;
        // Each reading moves the clock on by 0.1 seconds, so waits measured with it pass quickly.
        Clock.RealTimeSource = () => now += 0.1;
        var downloads = new DownloadMgr(1, 2, (file, isFetched) => m_told.Add(Path.GetFileName(file) + (isFetched ? "" : " failed")));
        // The lowest number is the most urgent. "lost" doesn't exist on the server, while "c"
        // arrives but is rejected by the check on its content.
        foreach (var (name, priority) in new[] { ("a", 3), ("b", 1), ("c", 2), ("lost", 0) })
            downloads.AddDownload($"{m_server.Address}/{name}", Path.Combine(m_folder, "got", name), 1, priority, path => File.ReadAllText(path) != "c");

        downloads.SortByPriority();
        downloads.StartDownload();

        Assert.True(SpinWait.SpinUntil(() =>
        {
            downloads.Update();
            return m_told.Count == 4;
        }, Timeouts.Default));

        Assert.Equal(["lost failed", "b", "c failed", "a"], m_told);
        // Both failing files are requested three times, a first attempt and two more, before the
        // next one gets its turn.
        Assert.Equal(["lost", "lost", "lost", "b", "c", "c", "c", "a"], m_server.Asked);
        Assert.Equal(["a", "b"], Directory.GetFiles(Path.Combine(m_folder, "got")).Select(Path.GetFileName).Order());
    }
}
