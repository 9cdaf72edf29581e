namespace Q9Game;

/// <summary>How long a letter is still kept. One whose time is 0 stays for ever.</summary>
public static class MailExpiry
{
    private const int c_day = 86400;

    public static bool IsOver(uint expireTime) => expireTime != 0 && expireTime <= TimeUtil.GetServerSeconds();

    public static string Text(uint expireTime) => expireTime == 0 ? "" : ((long)expireTime - TimeUtil.GetServerSeconds()) switch
    {
        > c_day and var left => G.R(TextDefine.ID_LABEL_MAIL_DAYS_LEFT, left / c_day),
        < 1 => G.R(TextDefine.ID_LABEL_MAIL_EXPIRED),
        var left => G.R(TextDefine.ID_LABEL_MAIL_TIME_LEFT, TimeUtil.GetFormatTime(left, FormatTimeType.DayToHourMinSecType, ":")),
    };
}
