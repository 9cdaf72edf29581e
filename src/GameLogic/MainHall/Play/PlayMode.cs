using ResDef;

namespace Q9Game;

/// <summary>What a mode tells the play hub and the list of challenges. While its function is closed, only its dot is asked for.</summary>
/// <param name="Time">For modes that are only on at times.</param>
public sealed record PlayMode(Action Open, Func<bool>? IsRed = null, Func<ModeTime>? Time = null)
{
    /// <summary>For a mode with teams of its own: what a team of the story is told instead.</summary>
    public TextDefine? StoryTeamRefusal { get; init; }

    /// <summary>For a mode that calls for the player in a bubble while it is on.</summary>
    public Func<bool>? MayCall { get; init; }
}

/// <summary>Whether a mode is on, and the seconds until that changes; 0 where nobody knows.</summary>
/// <param name="IsReset">It doesn't end then, but begins anew.</param>
/// <param name="IsSeason">What ends then is a season.</param>
public readonly record struct ModeTime(bool IsOn, long Seconds, bool IsReset = false, bool IsSeason = false)
{
    private const int c_day = 86400, c_week = 7 * c_day;

    private TextDefine Words => this switch
    {
        { IsReset: true } => TextDefine.ID_LABEL_MODE_RESETS_IN,
        { IsOn: false } => TextDefine.ID_LABEL_MODE_OPENS_IN,
        { IsSeason: true } => TextDefine.ID_LABEL_ROYAL_BATTLE_DISTANCE_END,
        _ => TextDefine.ID_LABEL_MODE_ENDS_IN,
    };

    /// <param name="nextOpenTime">Server seconds.</param>
    public static ModeTime Of(ActivityType activity, long nextOpenTime = 0)
    {
        var isOn = ActivityDataMgr.Instance.IsActivtyOpen(activity);
        var change = isOn ? ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? 0 : nextOpenTime;
        return new(isOn, Math.Max(0, change - TimeUtil.GetServerSeconds()));
    }

    /// <param name="openTime">Server seconds; once they have passed, it opens a day later.</param>
    public static ModeTime OfDaily(ActivityType activity, long openTime) => Of(activity, openTime < TimeUtil.GetServerSeconds() ? openTime + c_day : openTime);

    public static ModeTime UntilWeeklyReset() => UntilWeeklyReset(
        TimeUtil.GetSvrDateTime(true),
        (int)ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.WeekResetWDay),
        (int)ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.WeekResetTimeOffset));

    /// <param name="weekDay">From Sunday, which is 0.</param>
    /// <param name="offset">Seconds after its midnight.</param>
    public static ModeTime UntilWeeklyReset(DateTime now, int weekDay, int offset)
    {
        var left = ((weekDay - (int)now.DayOfWeek) * c_day) + offset - (int)now.TimeOfDay.TotalSeconds;
        return new(true, left > 0 ? left : left + c_week, IsReset: true);
    }

    public string Describe() => Seconds < 1 ? "" : G.R(Words, TimeUtil.GetFormatTime(Seconds, FormatTimeType.DayHourMinType, " : "));
}
