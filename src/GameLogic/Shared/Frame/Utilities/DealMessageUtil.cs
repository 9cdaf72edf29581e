namespace Q9Game;

/// <summary>Reports events to the channel's SDK for its statistics: purchases, levels, sign-ins.</summary>
public sealed class DealMessageUtil : Singleton<DealMessageUtil>
{
    private const string c_type = "CustomDataType", c_value = "CustomDataValue";

    /// <summary>Reports an event that has only a name.</summary>
    public void DealMessage(string eventStr) => Send("SpecialCustomEvents", eventStr);

    /// <summary>Reports an event with a value.</summary>
    /// <param name="value">Not sent if null.</param>
    public void DealMessageFuc(string eventStr, string? value = null) => Send(eventStr, value);

    /// <summary>Makes the SDK delete the player's account.</summary>
    public void DealMessageDeleteAccount() => Send("DeleteAccount", "True");

    /// <param name="levelId">The last level that the player has passed.</param>
    public void DealMessageProgress(uint levelId) => Send("LevelIdProgress", $"{levelId}");

    /// <summary>Reports the amount that the player has paid, in regions whose channel wants it.</summary>
    public void DealMessageCharge(int chargeQuota)
    {
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            Send("OtherCustomEvents", $"{chargeQuota}");

        DealMessageKR($"recharge_{chargeQuota}");
    }

    /// <summary>Reports an event in the Korean edition.</summary>
    public void DealMessageKR(string eventStr)
    {
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.KR)
            Send("Q9KRCustomEvents", eventStr);
    }

    /// <summary>Reports an event in the Vietnamese edition.</summary>
    /// <param name="adjustKey">The event's key in the statistics of advertising.</param>
    /// <param name="fireBaseKey">The event's key in the statistics of use.</param>
    /// <param name="isFirstDay">Whether it is only reported on the first day of the role.</param>
    public void DealMessageVnFunc(string adjustKey, string fireBaseKey, bool isFirstDay)
    {
        if (BaseConfigInfo.LocalAreaType != LocalAreaType.VN || (isFirstDay && !IsFirstDay()))
            return;

        var keys = new DJsonData();
        keys.AddDictData("ajEventKey", adjustKey);
        keys.AddDictData("fireBaseKey", fireBaseKey);
        Send("Q9VNCustomEvents", DJson.Serialize(keys));
    }

    private static bool IsFirstDay() =>
        DataCenterSys.Instance.m_curPlayerData is { } player && TimeUtil.GetServerSeconds() <= player.CreateTime + (long)TimeUtil.DaySeconds;

    private static void Send(string type, string? value)
    {
        var message = new DJsonData();
        message.AddDictData(c_type, type);
        if (value is not null)
            message.AddDictData(c_value, value);

        DZorLib.DealMessage(SdkMessage.CustomData, DJson.Serialize(message) ?? "");
    }
}
