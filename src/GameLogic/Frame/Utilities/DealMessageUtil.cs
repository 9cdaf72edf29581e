namespace Q9Game;

/// <summary>Tells the channel's SDK what matters to its statistics: purchases, levels, sign-ins.</summary>
public sealed class DealMessageUtil : Singleton<DealMessageUtil>
{
    private const int c_daySeconds = 86400;
    private const string c_type = "CustomDataType", c_value = "CustomDataValue";

    public void DealMessage(string eventStr) => Send("SpecialCustomEvents", eventStr);

    /// <param name="value">Left out for events that need none.</param>
    public void DealMessageFuc(string eventStr, string? value = null) => Send(eventStr, value);

    /// <summary>The SDK deletes the player's account.</summary>
    public void DealMessageDeleteAccount() => Send("DeleteAccount", "True");

    /// <param name="levelId">The last level that the player has passed.</param>
    public void DealMessageProgress(uint levelId) => Send("LevelIdProgress", $"{levelId}");

    /// <summary>How much the player has paid, where the channel wants to know it.</summary>
    public void DealMessageCharge(int chargeQuota)
    {
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW) Send("OtherCustomEvents", $"{chargeQuota}");
        DealMessageKR($"recharge_{chargeQuota}");
    }

    public void DealMessageKR(string eventStr)
    {
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.KR) Send("Q9KRCustomEvents", eventStr);
    }

    /// <param name="adjustKey">The event's token in the statistics of where players come from.</param>
    /// <param name="fireBaseKey">Its name in the statistics of what they do.</param>
    /// <param name="isFirstDay">Only tells it on the day the role was made.</param>
    public void DealMessageVnFunc(string adjustKey, string fireBaseKey, bool isFirstDay)
    {
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.VN || (isFirstDay && !IsFirstDay())) return;
        var keys = new DJsonData();
        keys.AddDictData("ajEventKey", adjustKey);
        keys.AddDictData("fireBaseKey", fireBaseKey);
        Send("Q9VNCustomEvents", DJson.Serialize(keys));
    }

    private static bool IsFirstDay() =>
        DataCenterSys.Instance.m_curPlayerData is { } player && TimeUtil.GetServerSeconds() <= player.CreateTime + (long)c_daySeconds;

    private static void Send(string type, string? value)
    {
        var message = new DJsonData();
        message.AddDictData(c_type, type);
        if (value is not null) message.AddDictData(c_value, value);
        DZorLib.DealMessage(SdkMessage.CustomData, DJson.Serialize(message) ?? "");
    }
}
