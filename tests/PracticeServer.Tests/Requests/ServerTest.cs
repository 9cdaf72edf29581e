using System.Collections.Concurrent;
using System.Text.Json;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>Base class of tests with a server of their own. A fault that the server reports fails the test.</summary>
public abstract class ServerTest : IDisposable
{
    private const int c_level = 60;
    private const uint c_money = 1_000_000, c_goods = 1000;

    private readonly Practice m_practice;
    private readonly ConcurrentQueue<string> m_faults = [];

    protected ServerTest()
    {
        m_practice = new(new SaveFile(Path.Combine(Folder, "save.json")) { IsTemporary = true }, clock: MachineClock);
        ReportFailuresOf(Server);
    }

    /// <summary>All requests that have a handler.</summary>
    protected static int[] Commands { get; } = [.. RequestDispatcher.Features.SelectMany(static feature => feature.Commands).Order()];

    protected string Folder { get; } = Directory.CreateTempSubdirectory().FullName;

    /// <summary>The source of the server's time.</summary>
    internal ManualClock MachineClock { get; } = new();

    protected Practice Practice => m_practice;

    protected GameServer Server => m_practice.Game;

    /// <summary>Description of the current request, for the list of faults.</summary>
    protected string CurrentCase { get; set; } = "";

    /// <summary>Whether the tests make the server fail on purpose.</summary>
    protected bool CausesFaults { get; init; }

    /// <summary>Seed of all random numbers. The environment variable SEED replaces it.</summary>
    protected static int Seed => int.TryParse(Environment.GetEnvironmentVariable("SEED"), out var seed) ? seed : 1;

    public virtual void Dispose()
    {
        m_practice.Dispose();
        Directory.Delete(Folder, recursive: true);
        const int shown = 30;
        if (!CausesFaults)
            Assert.True(m_faults.IsEmpty, $"seed {Seed}, {m_faults.Count} faults:\n{string.Join("\n\n", m_faults.Distinct().Take(shown))}");
    }

    protected void ReportFailuresOf(GameServer server) => server.Failed += fault => AddFault($"{fault}");

    protected void AddFault(string fault) => m_faults.Enqueue($"{CurrentCase}: {fault}");

    internal TestConnection Enter(string account) => new TestConnection(Server).Enter(account);

    /// <summary>Creates a hero who has unlocked nearly everything, and can pay for it.</summary>
    internal TestConnection EnterRich(string account, RequestFiller filler)
    {
        var client = new TestConnection(Server) { MessageReceived = message => filler.CollectNumbers(message) }.Enter(account);
        OnServer(client, static player =>
        {
            player.GrowTo(c_level);
            foreach (var currency in Enum.GetValues<CurrencyType>())
                player.Role.Money(currency) = Math.Max(player.Role.Money(currency), c_money);

            foreach (var level in Progress.Story)
                player.Role.Get<Progress>().Won.TryAdd(level.LevelID, 1);

            foreach (var goods in Tables<GoodsConfig>.Rows)
                player.GetOrAddStack(goods.ItemID).Count = c_goods;
        });
        return client;
    }

    /// <summary>Starts another server with what this one has saved, as after a restart.</summary>
    protected Practice StartAgain()
    {
        var path = Path.Combine(Directory.CreateDirectory(Path.Combine(Folder, "again")).FullName, "save.json");
        Server.RunLocked(() => File.WriteAllBytes(path, JsonSerializer.SerializeToUtf8Bytes(Server.Save.Accounts, SaveFile.Options)));
        return new(new SaveFile(path), clock: Server.Clock);
    }

    internal void OnServer(TestConnection client, Action<Player> action) => Server.RunLocked(() => action(Server.FindPlayer(client.RoleId)!));
}
