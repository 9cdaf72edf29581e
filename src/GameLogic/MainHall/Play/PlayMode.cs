using ResDef;

namespace Q9Game;

/// <summary>A mode besides the story. Its feature defines how it opens, whether it has a red dot, and when it is on.</summary>
/// <param name="IsRed">Also called while the mode is locked.</param>
/// <param name="Time">For modes that are only on at certain times.</param>
public sealed record PlayMode(Action Open, Func<bool>? IsRed = null, Func<ModeTime>? Time = null)
{
    /// <summary>Message that refuses entry to members of a story team, for a mode with its own teams.</summary>
    public TextDefine? StoryTeamRefusal { get; init; }

    /// <summary>Whether a speech bubble on the home screen may advertise this mode now.</summary>
    public Func<bool>? CanShowTip { get; init; }
}

/// <summary>Whether a mode is on, and the seconds until that changes; 0 if unknown.</summary>
/// <param name="IsReset">Whether it is reset at that time instead of ending.</param>
/// <param name="IsSeason">Whether a season ends at that time.</param>
public readonly record struct ModeTime(bool IsOn, long Seconds, bool IsReset = false, bool IsSeason = false)
{
    private const int c_week = 7 * TimeUtil.DaySeconds;

    private TextDefine TextId => this switch
    {
        { IsReset: true } => TextDefine.ID_LABEL_MODE_RESETS_IN,
        { IsOn: false } => TextDefine.ID_LABEL_MODE_OPENS_IN,
        { IsSeason: true } => TextDefine.ID_LABEL_ROYAL_BATTLE_DISTANCE_END,
        _ => TextDefine.ID_LABEL_MODE_ENDS_IN,
    };

    /// <param name="nextOpenTime">Server seconds at which the activity opens next.</param>
    public static ModeTime Of(ActivityType activity, long nextOpenTime = 0)
    {
        var isOn = ActivityDataMgr.Instance.IsActivtyOpen(activity);
        var change = isOn ? ActivityDataMgr.Instance.GetActivityEntry(activity)?.EndTime ?? 0 : nextOpenTime;
        return new(isOn, Math.Max(0, change - TimeUtil.GetServerSeconds()));
    }

    /// <param name="openTime">Server seconds of today's opening. If they have passed, it opens a day later.</param>
    public static ModeTime OfDaily(ActivityType activity, long openTime) =>
        Of(activity, openTime < TimeUtil.GetServerSeconds() ? openTime + TimeUtil.DaySeconds : openTime);

    public static ModeTime UntilWeeklyReset() => UntilWeeklyReset(
        TimeUtil.GetSvrDateTime(isUTC: true),
        (int)ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.WeekResetWDay),
        (int)ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.WeekResetTimeOffset));

    /// <param name="weekDay">0 for Sunday.</param>
    /// <param name="offset">Seconds from midnight to the reset.</param>
    public static ModeTime UntilWeeklyReset(DateTime now, int weekDay, int offset)
    {
        var left = ((weekDay - (int)now.DayOfWeek) * TimeUtil.DaySeconds) + offset - (int)now.TimeOfDay.TotalSeconds;
        return new(IsOn: true, left > 0 ? left : left + c_week, IsReset: true);
    }

    public string Describe() => Seconds < 1 ? "" : G.R(TextId, TimeUtil.GetFormatTime(Seconds, FormatTimeType.DayHourMinType, " : "));
}
