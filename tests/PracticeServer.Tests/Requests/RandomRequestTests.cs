using System.Net.Sockets;
using System.Text.Json;
using System.Text.RegularExpressions;
using net;

namespace PracticeServer.Tests.Requests;

/// <summary>Sends random requests in random order.</summary>
public sealed partial class RandomRequestTests : ServerTest
{
    private const int c_requests = 20_000, c_requestsPerTimeStep = 50;

    /// <summary>Messages that differ after a restart: bots chat anew between the heroes' public messages, and each login gets another key.</summary>
    private static readonly Type[] s_excluded = [typeof(CSChatNotifySpeak), typeof(CSActLoginRes)];

    [Fact]
    public void Random_requests_cause_no_fault_and_no_damage_to_the_save()
    {
        var dice = new Random(Seed);
        ServerRandom.Instance = new(Seed);
        var filler = new RequestFiller(dice) { InvalidShare = 0.05 };
        string[] accounts = ["first", "second"];
        var clients = Array.ConvertAll(accounts, account => EnterRich(account, filler));
        for (var i = 0; i < c_requests; i++)
        {
            var who = dice.Next(clients.Length);
            if (!SendRandomRequest(clients[who], Commands[dice.Next(Commands.Length)], filler))
            {
                clients[who].Dispose();
                clients[who] = EnterRich(accounts[who], filler);
            }

            if (i % c_requestsPerTimeStep == 0)
                Server.Advance(dice.Next((int)ServerClock.DaySeconds));
        }

        Array.ForEach(clients, static client => client.Call<CSActLogoutReq, CSActLogoutRes>());
        CheckSave(accounts);
        Enter("newcomer").Dispose();
        Array.ForEach(clients, static client => client.Dispose());
    }

    /// <returns>False when the hero was deleted or logged out.</returns>
    private bool SendRandomRequest(TestConnection client, int command, RequestFiller filler)
    {
        var request = client.CreateRequest(command);
        var message = request.Body.Find(command)!;
        CurrentCase = message.GetType().Name;
        filler.Fill(message);
        try
        {
            return client.CallAndReadAll(request);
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

    /// <summary>Checks that heroes lose nothing when the server restarts: a login sends them the same as before.</summary>
    private void CheckSave(string[] accounts)
    {
        using var again = StartAgain();
        again.Game.WebAddress = Server.WebAddress;
        Assert.Equal(SaveDamage.None, again.Game.Save.Damage);
        ReportFailuresOf(again.Game);
        foreach (var account in accounts)
            Assert.Equal(ListLoginData(Server, account), ListLoginData(again.Game, account));

        CheckUnknownIds(again.Game, accounts[0]);
    }

    /// <summary>Logs in and lists all that the server sends, field by field, so that a difference names its message.</summary>
    private static List<string> ListLoginData(GameServer server, string account)
    {
        ServerRandom.Instance = new(Seed);
        List<string> fields = [];
        using var client = new TestConnection(server)
        {
            MessageReceived = message =>
            {
                var type = message.GetType();
                if (!s_excluded.Contains(type))
                    fields.AddRange(JsonSerializer.Serialize(message, type, SaveFile.Options).Split(',').Select(field => $"{type.Name} {field}"));
            },
        };
        client.Enter(account).CallAndReadAll(client.CreateRequest(Command<CSHeatBeatReq>.Id));
        client.Call<CSActLogoutReq, CSActLogoutRes>();
        return fields;
    }

    /// <summary>Heroes can also log in with records that contain ids of a later version.</summary>
    private void CheckUnknownIds(GameServer server, string account)
    {
        const uint firstId = 1000, stranger = 987_654_321;
        var features = server.Save.Accounts.LogInOrRegister(account, "")!.Roles[1].Features;
        foreach (var name in features.Keys.Order().ToArray())
        {
            var record = JsonSerializer.Serialize(features[name], SaveFile.Options);
            var strange = Ids().Replace(record, static id => uint.Parse(id.Value) > firstId ? $"{stranger}" : id.Value);
            if (strange == record)
                continue;

            features[name] = JsonSerializer.Deserialize<JsonElement>(strange);
            CurrentCase = name;
            using (var client = new TestConnection(server))
            {
                if (!client.TryEnter(account))
                    AddFault("keeps the hero out");
            }

            server.RunLocked(() => features[name] = JsonSerializer.Deserialize<JsonElement>(record));
        }
    }

    /// <summary>Ids, as values or as keys of tables. Longer numbers are times.</summary>
    [GeneratedRegex("""(?<=[:,\[{]"?)\d{4,8}(?=[,\]}"])""")]
    private static partial Regex Ids();
}
