using System.Net.Sockets;
using System.Text.Json;
using net;
using PracticeServer.Connections;
using PracticeServer.Items;
using PracticeServer.Levels;
using PracticeServer.Rules;
using PracticeServer.Saving;
using PracticeServer.World;
using ResDef;

namespace PracticeServer.Tests.Requests;

/// <summary>What no game would ask for. SEED in the environment tries others than the usual requests.</summary>
public sealed class RandomRequestTests : IDisposable
{
    private const int c_requests = 20_000, c_untilTimePasses = 50;

    private static readonly int[] s_commands = [.. RuleBook.Features.SelectMany(static feature => feature.Commands).Order()];

    private readonly string m_folder = Directory.CreateTempSubdirectory().FullName;
    private readonly Practice m_practice;
    private readonly List<string> m_faults = [];

    public RandomRequestTests()
    {
        m_practice = new(new SaveFile(Path.Combine(m_folder, "save.json")) { IsForNow = true });
        m_practice.Game.Failed += fault => m_faults.Add($"{m_asked}: {fault}");
    }

    private string m_asked = "";

    private GameServer Server => m_practice.Game;

    public void Dispose()
    {
        m_practice.Dispose();
        ServerClock.Source = ServerClock.Machine;
        Luck.Dice = Random.Shared;
        Directory.Delete(m_folder, recursive: true);
    }

    [Fact]
    public void Nothing_that_is_asked_brings_the_server_down()
    {
        var seed = int.TryParse(Environment.GetEnvironmentVariable("SEED"), out var wanted) ? wanted : 1;
        var dice = new Random(seed);
        Luck.Dice = new(seed);
        var words = new Words(dice) { Oddness = 0.05 };
        string[] accounts = ["first", "second"];
        var lines = Array.ConvertAll(accounts, account => Enter(account, words));
        for (var i = 0; i < c_requests; i++)
        {
            var who = dice.Next(lines.Length);
            var request = lines[who].Make(s_commands[dice.Next(s_commands.Length)]);
            var message = request.Body.Find(request.Head.Cmd)!;
            words.Fill(message);
            m_asked = message.GetType().Name;
            try
            {
                lines[who].Ask(request);
                if (!Has(lines[who])) throw new SocketException();
            }
            catch (InvalidDataException)
            {
                // No machine can send it.
                Console.WriteLine(m_asked);
            }
            catch (SocketException)
            {
                lines[who].Dispose();
                lines[who] = Enter(accounts[who], words);
            }

            if (i % c_untilTimePasses == 0) Server.Pass(dice.Next((int)ServerClock.DaySeconds));
        }

        Assert.True(m_faults.Count == 0, $"seed {seed}, {m_faults.Count} faults:\n{string.Join('\n', m_faults.DistinctBy(static fault => fault[..Math.Min(fault.Length, 300)]).Take(40))}");
        CheckSave(accounts);
        Enter("newcomer", words).Dispose();
        Array.ForEach(lines, static line => line.Dispose());
    }

    /// <summary>All who have a hero can enter from what is written.</summary>
    private void CheckSave(string[] accounts)
    {
        var path = Path.Combine(m_folder, "again", "save.json");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        Server.Do(() => File.WriteAllBytes(path, JsonSerializer.SerializeToUtf8Bytes(Server.Save.Accounts, SaveFile.Options)));
        using var again = new Practice(path);
        Assert.Equal(SaveDamage.None, again.Game.Save.Damage);
        again.Game.Failed += fault => m_faults.Add($"{fault}");
        foreach (var account in accounts) new Line(again.Game).Enter(account).Dispose();
        Assert.Empty(m_faults);
    }

    private bool Has(Line line)
    {
        var isThere = false;
        Server.Do(() => isThere = Server.FindRole(line.RoleId) is not null);
        return isThere;
    }

    /// <summary>A hero to whom nearly everything is open, and who can pay for it.</summary>
    private Line Enter(string account, Words words)
    {
        var line = new Line(Server) { Heard = message => words.Learn(message) }.Enter(account);
        Server.Do(() =>
        {
            var player = Server.FindRole(line.RoleId)!;
            player.GrowTo(60);
            foreach (var currency in Enum.GetValues<CurrencyType>()) player.Role.Money(currency) = Math.Max(player.Role.Money(currency), 1_000_000);
            foreach (var level in Progress.Story) player.Role.Of<Progress>().Won.TryAdd(level.LevelID, 1);
            foreach (var goods in Tables<GoodsConfig>.Rows) player.Find(goods.ItemID).Count = 1000;
        });
        return line;
    }
}
