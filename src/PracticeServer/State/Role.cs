using System.Text.Json;
using System.Text.Json.Serialization;
using net;

namespace PracticeServer;

/// <summary>A hero with the saved records of all features.</summary>
public sealed class Role
{
    [JsonRequired] public CSRoleBaseData Base = new();
    public uint LastLogout;

    /// <summary>Time of his last request, rounded to a minute.</summary>
    public uint LastSeen;

    /// <summary>The features' saved records, by class name.</summary>
    public Dictionary<string, object> Features = [];

    private DateOnly? m_earlierDay;

    /// <summary>Today, or the day to which <see cref="LookBack"/> has gone back.</summary>
    internal DateOnly Today => m_earlierDay ?? Season.Today;

    /// <summary>The day on which the hero was seen before today; null on his first.</summary>
    internal DateOnly? LastDay
    {
        get
        {
            // A deed is counted on each day on which he comes. In a damaged save it may be any day.
            GetToday<Deeds>();
            var day = GetDated<Deeds>("today").LastNumber;
            return day > 0 && day < DateOnly.MaxValue.DayNumber - Season.Days ? DateOnly.FromDayNumber(day) : null;
        }
    }

    /// <summary>
    /// Returns the hero's saved record of this class, or creates it. The class name is the key in the save file: a renamed class keeps the old one with
    /// <see cref="SavedAsAttribute"/>.
    /// </summary>
    public T Get<T>() where T : class, new() => Get<T>(RecordName<T>.Value);

    /// <summary>Like <see cref="Get{T}()"/>, but the record starts empty every day.</summary>
    public T GetToday<T>() where T : class, new() => Get<T>("today", Today.DayNumber);

    /// <summary>The record of the day on which the hero was seen before today; null on his first.</summary>
    public T? GetLastDay<T>() where T : class, new()
    {
        GetToday<T>();
        return GetDated<T>("today") is { LastNumber: > 0, Last: var last } ? last : null;
    }

    /// <summary>Like <see cref="Get{T}()"/>, but the record starts empty in every <see cref="Season"/>.</summary>
    public T GetThisSeason<T>() where T : class, new() => Get<T>("season", Season.Of(this).Number);

    /// <summary>
    /// Returns the record of this season for another hero's request. Empty if this hero hasn't come in the season: it begins when he does, because until
    /// then the record of his last one is needed.
    /// </summary>
    public T ReadThisSeason<T>() where T : class, new() => Read<T>("season", Season.Of(this).Number);

    /// <summary>Returns today's record for another hero's request. Empty if this hero hasn't come today.</summary>
    public T ReadToday<T>() where T : class, new() => Read<T>("today", Today.DayNumber);

    /// <summary>
    /// Runs the action with the hero's day, his season and the records of both as they were on an earlier day. What it changes in them stays changed. Only the
    /// latest two days and seasons of each record are kept.
    /// </summary>
    public void LookBack(DateOnly day, Action action)
    {
        m_earlierDay = day;
        try
        {
            action();
        }
        finally
        {
            m_earlierDay = null;
        }
    }

    /// <summary>Must be called before a handler changes <see cref="Base"/>, so that it can be rolled back.</summary>
    internal void CopyBase() => Rollback.Copy(this, nameof(Base), static (role, _) =>
    {
        var saved = JsonSerializer.SerializeToUtf8Bytes(role.Base, SaveFile.Options);
        var lastLogout = role.LastLogout;
        return () => (role.Base, role.LastLogout) = (JsonSerializer.Deserialize<CSRoleBaseData>(saved, SaveFile.Options)!, lastLogout);
    });

    /// <summary>Replaces this hero's data with the other's.</summary>
    public void CopyFrom(Role other)
    {
        Base = other.Base;
        LastLogout = other.LastLogout;
        Features = other.Features;
    }

    private T Get<T>(string period, int number) where T : class, new()
    {
        var dated = GetDated<T>(period);
        if (dated.Number != number)
            dated.StartPeriod(number);

        return dated.Record;
    }

    private T Read<T>(string period, int number) where T : class, new() =>
        GetDated<T>(period) is var dated && dated.Number == number ? dated.Record : new();

    private Dated<T> GetDated<T>(string period) where T : class, new() => Get<Dated<T>>($"{RecordName<T>.Value} {period}");

    private T Get<T>(string name) where T : class, new()
    {
        Rollback.Copy(this, name, static (role, name) => role.Copy(name));
        if (Features.GetValueOrDefault(name) is T known)
            return known;

        var kept = Features.GetValueOrDefault(name) is JsonElement json ? json.Deserialize<T>(SaveFile.Options) : null;
        Features[name] = kept ??= new();
        return kept;
    }

    /// <returns>An action that restores the record.</returns>
    private Action Copy(string name)
    {
        if (!Features.TryGetValue(name, out var record))
            return () => Features.Remove(name);

        if (record is JsonElement)
            return () => Features[name] = record;

        var type = record.GetType();
        var saved = JsonSerializer.SerializeToUtf8Bytes(record, SaveFile.Options);
        return () => Features[name] = JsonSerializer.Deserialize(saved, type, SaveFile.Options)!;
    }

    private static class RecordName<T>
    {
        public static readonly string Value = SavedAsAttribute.NameOf(typeof(T));
    }

    internal sealed class Dated<T> where T : class, new()
    {
        public int Number, LastNumber;
        public T Record = new();

        /// <summary>The previous period's record. It is used again when the clock is set back to that period.</summary>
        public T? Last;

        public void StartPeriod(int number)
        {
            var record = number == LastNumber ? Last : null;
            LastNumber = Number;
            Last = Record;
            Number = number;
            Record = record ?? new();
        }
    }
}
