using System.Text.Json;
using System.Text.Json.Serialization;
using net;

namespace PracticeServer;

/// <summary>A hero and all that belongs to him.</summary>
public sealed class Role
{
    [JsonRequired] public CSRoleBaseData Base = new();
    public uint LastLogout;

    /// <summary>When he last played, to the minute.</summary>
    public uint LastSeen;

    /// <summary>What the features keep, by the names of their records.</summary>
    public Dictionary<string, object> Features = [];

    /// <summary>The record in which a feature keeps what is its own.</summary>
    public T Of<T>() where T : class, new() => Of<T>(typeof(T).Name);

    /// <summary>A record that is new every day.</summary>
    public T OfToday<T>() where T : class, new() => Of<T>("today", Season.Today.DayNumber);

    /// <summary>A record that is new in every <see cref="Season"/>.</summary>
    public T OfSeason<T>() where T : class, new() => Of<T>("season", Season.Of(this).Number);

    /// <returns>What makes him again as he is now.</returns>
    public Action Remember()
    {
        var saved = JsonSerializer.SerializeToUtf8Bytes(this, SaveFile.Options);
        return () =>
        {
            Become(JsonSerializer.Deserialize<Role>(saved, SaveFile.Options)!);
        };
    }

    /// <summary>Takes over all that belongs to the other.</summary>
    public void Become(Role other) => (Base, LastLogout, Features) = (other.Base, other.LastLogout, other.Features);

    private T Of<T>(string period, int number) where T : class, new()
    {
        var dated = Of<Dated<T>>($"{typeof(T).Name} {period}");
        if (dated.Number != number) dated.TurnTo(number);
        return dated.Record;
    }

    private T Of<T>(string name) where T : class, new()
    {
        if (Features.GetValueOrDefault(name) is T known) return known;
        var kept = Features.GetValueOrDefault(name) is JsonElement json ? json.Deserialize<T>(SaveFile.Options) : null;
        Features[name] = kept ??= new();
        return kept;
    }

    internal sealed class Dated<T> where T : class, new()
    {
        public int Number, LastNumber;
        public T Record = new();

        /// <summary>Of the time before. A clock that was wrong for a while comes back to it.</summary>
        public T? Last;

        public void TurnTo(int number)
        {
            var record = number == LastNumber ? Last : null;
            (LastNumber, Last, Number, Record) = (Number, Record, number, record ?? new());
        }
    }
}
