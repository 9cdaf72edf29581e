using ResDef;

namespace Q9Game;

/// <summary>Texts that tell when the next box, or draw of pets, retainers and treasures, is free.</summary>
public static class FreeBoxText
{
    private const int c_minute = 60;

    /// <summary>Empty while the box is free, or if it never is.</summary>
    public static string FormatCountdown(BuyBoxType type) =>
        ShopDataMgr.Instance.SecondsToFreeBox(type) is > 0 and var seconds ? G.R(TextDefine.ID_LABEL_SHOP_FREE_IN, FormatTimeLeft((uint)seconds)) : "";

    /// <summary>The days, hours and minutes, or the seconds of the last minute.</summary>
    public static string FormatTimeLeft(uint seconds) => TimeUtil.GetTimeLeftFormat(
        seconds,
        new()
        {
            mask = seconds > c_minute ? DateFormatParam.Day | DateFormatParam.Hour | DateFormatParam.Minute : DateFormatParam.Second,
            strDay = G.R(TextDefine.ID_LABEL_COMM_DAY), strHour = G.R(TextDefine.ID_LABEL_COMM_HOUR),
            strMin = G.R(TextDefine.ID_LABEL_COMM_MIN), strSec = G.R(TextDefine.ID_LABEL_COMM_SECOND),
        },
        format: "", ignoreFirstZero: true);
}
