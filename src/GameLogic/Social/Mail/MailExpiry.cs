/*
 * Compares expiry times with the server clock; a mail is over from its expiry second on, when its
 * label changes too.
 */
namespace Q9Game;

/// <summary>Expiry of mails. An expiry time of 0 means never.</summary>
public static class MailExpiry
{
    public static bool IsOver(uint expireTime) => expireTime != 0 && expireTime <= TimeUtil.GetServerSeconds();

    /// <summary>
    /// 90,000 seconds left gives 1 day, exactly 86,400 a clock time.
    /// </summary>
    public static string FormatTimeLeft(uint expireTime) => expireTime == 0 ? "" : ((long)expireTime - TimeUtil.GetServerSeconds()) switch
    {
        > TimeUtil.DaySeconds and var left => G.R(TextDefine.ID_LABEL_MAIL_DAYS_LEFT, left / TimeUtil.DaySeconds),
        < 1 => G.R(TextDefine.ID_LABEL_MAIL_EXPIRED),
        var left => G.R(TextDefine.ID_LABEL_MAIL_TIME_LEFT, TimeUtil.GetFormatTime(left, FormatTimeType.DayToHourMinSecType, ":")),
    };
}
