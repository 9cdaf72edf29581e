using ResDef;

namespace PracticeServer;

/// <summary>A hero's season: seven days, counted from the day on which he was created. Festivals start again with each.</summary>
/// <param name="Number">Number of the season, from 1.</param>
/// <param name="Day">Today's day in the season, from 1 to 7.</param>
/// <param name="End">The season's last second.</param>
public readonly record struct Season(int Number, int Day, uint Begin, uint End)
{
    public const int Days = 7;

    public static DateOnly Today => DayOf(GameServer.Now);

    /// <summary>The season of features that all heroes share. It is the same for all of them.</summary>
    public static Season OfAll
    {
        get
        {
            var day = (Today.DayNumber - (int)Params.Of(FuncIdDef.WeekResetWDay) + 1) % Days;
            return new((Today.DayNumber - day) / Days, day + 1, StartOf(Today.AddDays(-day)), StartOf(Today.AddDays(Days - day)) - 1);
        }
    }

    public static Season Of(Role role) => Of(role, role.Today);

    /// <summary>The season in which the hero was on this day.</summary>
    public static Season Of(Role role, DateOnly day)
    {
        var age = Math.Max(0, day.DayNumber - DayOf(role.Base.CreateTime).DayNumber);
        var first = day.AddDays(-(age % Days));
        return new((age / Days) + 1, (age % Days) + 1, StartOf(first), StartOf(first.AddDays(Days)) - 1);
    }

    /// <summary>The last day of the season in which the hero was seen last.</summary>
    public static DateOnly LastDayOf(Role role) => DayOf(Of(role, DayOf(role.LastSeen)).End);

    public static DateOnly DayOf(uint time)
    {
        var local = TimeZoneInfo.ConvertTime(DateTimeOffset.FromUnixTimeSeconds(time), ServerClock.Current.LocalTimeZone);
        return DateOnly.FromDateTime(local.DateTime);
    }

    public static uint StartOf(DateOnly day)
    {
        var midnight = day.ToDateTime(TimeOnly.MinValue);
        var start = new DateTimeOffset(midnight, ServerClock.Current.LocalTimeZone.GetUtcOffset(midnight)).ToUnixTimeSeconds();

        // A machine whose battery is empty starts in 1970, in a week that began the year before.
        return (uint)Math.Max(0, start);
    }

    /// <summary>Midnight at which a day of this season begins, even where clocks change before it.</summary>
    /// <param name="day">From 1, on into the seasons after it; 0 and less lead into those before.</param>
    public uint StartOf(int day) => StartOf(DayOf(Begin).AddDays(day - 1));
}
