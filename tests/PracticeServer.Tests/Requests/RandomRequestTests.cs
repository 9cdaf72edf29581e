using System.Net.Sockets;
using System.Text.Json;
using System.Text.RegularExpressions;

namespace PracticeServer.Tests.Requests;

/// <summary>Sends random requests in random order.</summary>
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

    /// <returns>False when the hero was deleted or logged out.</returns>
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
            // The request has become too long to be sent.
            return true;
        }
        catch (SocketException)
        {
            return false;
        }
    }

    /// <summary>Checks that all heroes can log in from the saved file.</summary>
    private void CheckSave(string[] accounts)
    {
        var path = Path.Combine(Directory.CreateDirectory(Path.Combine(Folder, "again")).FullName, "save.json");
        Server.RunLocked(() => File.WriteAllBytes(path, JsonSerializer.SerializeToUtf8Bytes(Server.Save.Accounts, SaveFile.Options)));
        using var again = new Practice(new SaveFile(path), clock: Server.Clock);
        Assert.Equal(SaveDamage.None, again.Game.Save.Damage);
        Watch(again.Game);
        foreach (var account in accounts) new TestConnection(again.Game).Enter(account).Dispose();
        CheckStrangers(again.Game, accounts[0]);
    }

    /// <summary>Heroes can also log in with records that contain ids of a later version.</summary>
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

    /// <summary>Ids, as values or as keys of tables. Longer numbers are times.</summary>
    [GeneratedRegex("""(?<=[:,\[{]"?)\d{4,8}(?=[,\]}"])""")]
    private static partial Regex Ids();
}
