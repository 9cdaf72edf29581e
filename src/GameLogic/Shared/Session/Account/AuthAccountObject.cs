namespace Q9Game;

/// <summary>The account service's reply to an authentication.</summary>
public sealed class AuthAccountObject
{
    private const int c_noAnswer = -2, c_noKey = -3, c_noChannelName = -4, c_noChannelType = -5;

    /// <summary>Result: 0 for success, a negative value for an incomplete reply, otherwise the service's error code.</summary>
    public int ret;

    /// <summary>Number of the account, and when it was authenticated, in UTC seconds.</summary>
    public uint uin, authtime;

    /// <summary>Token with which the client logs in on the game server.</summary>
    public string loginkey = "";

    public string channelname = "";
    public int channeltype;

    /// <summary>Whether a guest account was bound to a real one.</summary>
    public bool isbind;

    /// <returns>Null if the text can't be parsed.</returns>
    public static AuthAccountObject? Parse(string text)
    {
        if (DJson.Deserialize(text) is not { IsTableType: true } json)
            return null;

        var account = new AuthAccountObject { ret = GetResultCode(json) };
        if (account.ret != 0)
            return account;

        account.uin = (uint)json.GetInt64DataByKey("uin");
        account.authtime = (uint)json.GetInt64DataByKey("authtime");
        account.loginkey = json.GetStringDataByKey("loginkey") ?? "";
        account.channelname = json.GetStringDataByKey("channelname") ?? "";
        account.channeltype = json.GetIntDataByKey("channeltype");
        account.isbind = json.GetInt64DataByKey("is_bind_guest") == 1;
        if (MiniGameLib.IsMiniGame())
            ReadInviter(json);

        return account;
    }

    /// <summary>Reads the account's first inviter, who replaces that of the current link.</summary>
    private static void ReadInviter(DJsonData json)
    {
        MiniGameShareInfo.m_inviter_svrid = json.GetStringDataByKey("inviter_svrid") ?? MiniGameShareInfo.m_inviter_svrid;
        MiniGameShareInfo.m_inviter_roleid = json.GetStringDataByKey("inviter_roleid") ?? MiniGameShareInfo.m_inviter_roleid;
    }

    private static int GetResultCode(DJsonData json)
    {
        if (!json.ContainsKey("ret") || !json.ContainsKey("info"))
            return c_noAnswer;

        var code = json.GetIntDataByKey("ret");
        if (code != 0)
            return code;

        if (!json.ContainsKey("uin") || !json.ContainsKey("authtime") || !json.ContainsKey("loginkey"))
            return c_noKey;

        if (!json.ContainsKey("channelname"))
            return c_noChannelName;

        return json.ContainsKey("channeltype") ? 0 : c_noChannelType;
    }
}
