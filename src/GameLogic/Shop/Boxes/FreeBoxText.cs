using ResDef;

namespace Q9Game;

/// <summary>How boxes, and the draws of pets, retainers and treasures, say when the next is free.</summary>
public static class FreeBoxText
{
    private const int c_minute = 60;

    /// <summary>Empty while it is free, or if it never is.</summary>
    public static string Countdown(BuyBoxType type) =>
        ShopDataMgr.Instance.SecondsToFreeBox(type) is > 0 and var seconds ? G.R(TextDefine.ID_LABEL_SHOP_FREE_IN, TimeLeft((uint)seconds)) : "";

    public static string TimeLeft(uint seconds) => TimeUtil.GetTimeLeftFormat(
        seconds,
        new()
        {
            mask = seconds > c_minute ? DateFormatParam.Day | DateFormatParam.Hour | DateFormatParam.Minute : DateFormatParam.Second,
            strDay = G.R(TextDefine.ID_LABEL_COMM_DAY), strHour = G.R(TextDefine.ID_LABEL_COMM_HOUR),
            strMin = G.R(TextDefine.ID_LABEL_COMM_MIN), strSec = G.R(TextDefine.ID_LABEL_COMM_SECOND),
        },
        "", true);
}
