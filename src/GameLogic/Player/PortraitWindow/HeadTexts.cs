namespace Q9Game;

/// <summary>Formats how long heads, frames and titles last.</summary>
public static class HeadTexts
{
    /// <summary>Formats the days until a title expires. Empty if the player doesn't own it, or if it never expires, and for heads and frames.</summary>
    public static string FormatDaysLeft(PlayerHeadItemParam param) =>
        param is { m_titleConfig: not null, IsActive: true, EndTime: > 0 }
            ? G.R(TextDefine.ID_LABEL_HEAD_DAYS_LEFT, Math.Ceiling((param.EndTime - TimeUtil.GetServerSeconds()) / (double)TimeUtil.DaySeconds))
            : "";

    public static string FormatValidity(PlayerHeadItemParam param)
    {
        if (param.ValidTime == 0)
            return G.R(TextDefine.ID_LABEL_HEAD_USE_FOREVER);

        if (FormatDaysLeft(param) is { Length: > 0 } left)
            return left;

        // ID_LABEL_HEAD_USE_DAY counts hours.
        return param.m_titleConfig is null
            ? G.R(TextDefine.ID_LABEL_HEAD_USE_DAY, param.ValidTime / TimeUtil.HourSeconds)
            : G.R(TextDefine.ID_LABEL_HEAD_LASTS, Math.Ceiling(param.ValidTime / (double)TimeUtil.DaySeconds));
    }
}
