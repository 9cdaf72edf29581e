using System.Net.Sockets;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace PracticeServer.Tests.Requests;

/// <summary>What no game would ask for, nor in that order.</summary>
public sealed partial class RandomRequestTests : ServerTest
{
    private const int c_requests = 20_000, c_untilTimePasses = 50;

    [Fact]
    public void Nothing_that_is_asked_brings_the_server_down()
    {
        var dice = new Random(Seed);
        ServerRandom.Instance = new(Seed);
        var words = new RequestFiller(dice) { Oddness = 0.05 };
        string[] accounts = ["first", "second"];
        var lines = Array.ConvertAll(accounts, account => EnterRich(account, words));
        for (var i = 0; i < c_requests; i++)
        {
            var who = dice.Next(lines.Length);
            if (!Ask(lines[who], Commands[dice.Next(Commands.Length)], words))
            {
                lines[who].Dispose();
                lines[who] = EnterRich(accounts[who], words);
            }

            if (i % c_untilTimePasses == 0) Server.Advance(dice.Next((int)ServerClock.DaySeconds));
        }

        CheckSave(accounts);
        Enter("newcomer").Dispose();
        Array.ForEach(lines, static line => line.Dispose());
        CheckFaults();
    }

    /// <returns>False when the hero has gone.</returns>
    private bool Ask(TestConnection line, int command, RequestFiller words)
    {
        var request = line.Make(command);
        var message = request.Body.Find(command)!;
        Tried = message.GetType().Name;
        words.Fill(message);
        try
        {
            return line.Ask(request);
        }
        catch (InvalidDataException)
        {
            // It has grown too long for any machine to send.
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    /// <summary>All who have a hero can enter from what is written.</summary>
    private void CheckSave(string[] accounts)
    {
        var path = Path.Combine(Directory.CreateDirectory(Path.Combine(Folder, "again")).FullName, "save.json");
        Server.RunLocked(() => File.WriteAllBytes(path, JsonSerializer.SerializeToUtf8Bytes(Server.Save.Accounts, SaveFile.Options)));
        using var again = new Practice(path);
        Assert.Equal(SaveDamage.None, again.Game.Save.Damage);
        Watch(again.Game);
        foreach (var account in accounts) new TestConnection(again.Game).Enter(account).Dispose();
        CheckStrangers(again.Game, accounts[0]);
    }

    /// <summary>A save of a later version names things that this one doesn't know. The hero can enter all the same.</summary>
    private void CheckStrangers(GameServer server, string account)
    {
        const uint firstId = 1000, stranger = 987_654_321;
        var features = server.Save.Accounts.LogInOrRegister(account, "")!.Roles[1].Features;
        foreach (var name in features.Keys.Order().ToArray())
        {
            var record = JsonSerializer.Serialize(features[name], SaveFile.Options);
            var strange = Ids().Replace(record, static id => uint.Parse(id.Value) > firstId ? $"{stranger}" : id.Value);
            if (strange == record) continue;
            features[name] = JsonSerializer.Deserialize<JsonElement>(strange);
            Tried = name;
            using (var line = new TestConnection(server))
            {
                if (!line.TryEnter(account)) AddFault("keeps the hero out");
            }

            server.RunLocked(() => features[name] = JsonSerializer.Deserialize<JsonElement>(record));
        }
    }

    /// <summary>Numbers of things, as values or as the keys of tables; times are longer.</summary>
    [GeneratedRegex("""(?<=[:,\[{]"?)\d{4,8}(?=[,\]}"])""")]
    private static partial Regex Ids();
}
