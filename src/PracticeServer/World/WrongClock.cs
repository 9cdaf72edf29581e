using System.Text.Json;
using System.Text.Json.Nodes;

namespace PracticeServer.World;

/// <summary>
/// A machine's clock can be wrong for a while. What a hero has done then lies in the future when it is right again, and what he waits for
/// would have to wait until then.
/// </summary>
public static class WrongClock
{
    private const uint c_longestWait = ServerClock.DaySeconds;

    /// <summary>He gets his breath back all the time, so no other moment of his is much later than that.</summary>
    private static uint Latest(Role role) => role.Base.LastAddStmaTime;

    /// <summary>All that has happened to the hero has happened by now.</summary>
    public static void PutRight(this Role role)
    {
        var now = ServerClock.Now;
        if (Latest(role) <= now) return;
        var record = JsonSerializer.SerializeToNode(role, SaveFile.Options)!;
        PutRight(record, now, Latest(role) + c_longestWait);
        role.Become(record.Deserialize<Role>(SaveFile.Options)!);
    }

    /// <summary>The records name what ends by its end. That stays: the hero has paid for it.</summary>
    private static bool IsEnd(string name) => name.Contains("End") || name.Contains("Expire");

    private static void PutRight(JsonNode? record, uint now, uint latest)
    {
        if (record is JsonObject fields)
        {
            foreach (var (name, value) in fields.ToArray())
            {
                if (IsAhead(value, now, latest) && !IsEnd(name)) fields[name] = now;
                else PutRight(value, now, latest);
            }
        }
        else if (record is JsonArray list)
        {
            for (var i = 0; i < list.Count; i++)
            {
                if (IsAhead(list[i], now, latest)) list[i] = now;
                else PutRight(list[i], now, latest);
            }
        }
    }

    private static bool IsAhead(JsonNode? value, uint now, uint latest) =>
        value?.GetValueKind() == JsonValueKind.Number && value.Deserialize<double>() is var number && number > now && number <= latest && number % 1 == 0;
}
