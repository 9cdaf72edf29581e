using System.Text.Json;
using System.Text.Json.Nodes;

namespace PracticeServer;

/// <summary>
/// Repairs times that lie in the future because the machine's clock was ahead for a while. Otherwise the hero's cooldowns would last until then.
/// </summary>
public static class TimeRepair
{
    /// <summary>
    /// How far a time may lie after the hero was last seen. Larger numbers are something else, and stay. An amount between now and then is taken for a time,
    /// too, but hardly anybody has some 1,800,000,000 of a thing.
    /// </summary>
    private const uint c_longestWait = ServerClock.DaySeconds;

    /// <summary>Seconds between two updates of <see cref="Role.LastSeen"/>.</summary>
    private const uint c_lastSeenInterval = 60;

    /// <summary>The latest time at which the hero was online for certain.</summary>
    private static uint GetLastSeen(Role role) => Math.Max(role.Base.LastAddStmaTime, role.LastSeen);

    /// <summary>
    /// Sets the hero's times that lie in the future to now, except expiry times, and notes when he was last seen. Called before each of his requests.
    /// </summary>
    public static void RepairTimes(this Role role)
    {
        var now = GameServer.Now;
        if (now < Worlds.OpenTime)
        {
            // The clock was reset to before the server opened. Keep the hero's times, but let his stamina recover by this clock.
            role.Base.LastAddStmaTime = Math.Min(role.Base.LastAddStmaTime, now);
            return;
        }

        if (GetLastSeen(role) > now)
        {
            var record = JsonSerializer.SerializeToNode(role, SaveFile.Options)!;
            RepairTimes(record, now, GetLastSeen(role) + c_longestWait);
            role.CopyFrom(record.Deserialize<Role>(SaveFile.Options)!);
            role.LastSeen = now;
        }
        else if (now - role.LastSeen >= c_lastSeenInterval)
        {
            role.LastSeen = now;
        }
    }

    /// <summary>
    /// Expiry times may lie in the future and are kept: numbers in fields named "…End…" or "…Expire…". Lists and records named so are repaired like others.
    /// </summary>
    private static bool IsEnd(string name) => name.Contains("End") || name.Contains("Expire");

    private static void RepairTimes(JsonNode? record, uint now, uint latest)
    {
        if (record is JsonObject fields)
        {
            foreach (var (name, value) in fields.ToArray())
            {
                if (IsAhead(value, now, latest) && !IsEnd(name))
                    fields[name] = now;
                else
                    RepairTimes(value, now, latest);
            }
        }
        else if (record is JsonArray list)
        {
            for (var i = 0; i < list.Count; i++)
            {
                if (IsAhead(list[i], now, latest))
                    list[i] = now;
                else
                    RepairTimes(list[i], now, latest);
            }
        }
    }

    private static bool IsAhead(JsonNode? value, uint now, uint latest) =>
        value?.GetValueKind() == JsonValueKind.Number && value.Deserialize<double>() is var number && number > now && number <= latest && number % 1 == 0;
}
