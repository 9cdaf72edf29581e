using net;

namespace Q9Game;

/// <summary>Authenticates the player's account at the account service, before the client connects to a game server, and logs it out.</summary>
public sealed class AccountAuthMgr
{
    /// <summary>Id of the wait for the account in a mini-game.</summary>
    public const string WaitRecord = "account success";

    private const string c_logoutTimerName = "Auth auto logout";

    /// <summary>Seconds from the request to log out to the end of the connection.</summary>
    private const float c_logoutDelay = 0.5f;

    private GameTimer? m_autoTimer;

    /// <summary>Values that the channel's SDK returned at its last login. They stay empty in builds without one, where players log in with a name.</summary>
    public string ChannelExtraParam = "", UinValue = "", GameId = "", ThirdPartyUID = "", MiniGameAppID = "";

    /// <summary>Name of the channel, set with the values above.</summary>
    public string ChannelType = "";

    /// <summary>The service's last reply, even if it refused.</summary>
    public AuthAccountObject? CurrAuthAccount
    {
        get;
        private set
        {
            field = value;
            DEventLogReport.Uin = CurrUin;
        }
    }

    public bool IsAuthSuccess => CurrAuthAccount is { ret: 0 };

    /// <summary>Number of the authenticated account; 0 for none.</summary>
    public uint CurrUin => CurrAuthAccount?.uin ?? 0;

    /// <summary>
    /// Whether only the form can log in, and not the remembered account by itself: the player has logged out, the login that he typed in hasn't succeeded, or
    /// the remembered one was refused.
    /// </summary>
    public bool NeedsForm { get; set; }

    /// <summary>Logs in with a name and a password. The action runs if the service accepts them.</summary>
    public void RequestAuth(string user, string pwd, Action? accepted = null)
    {
        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.AuthUrl).AddParam("uuid", user).AddParam("passwd", pwd)
            .AddParam("zorgame_uuid", GuidMgr.Instance.ZorGameUUID);
        SendAuthRequest(url, accepted);
    }

    /// <summary>Logs in with the data that the channel's SDK returned.</summary>
    public void RequestAuth(DJsonData jdata)
    {
        var url = new HttpRequestUrl(PlatformConfigMgr.Instance.AuthUrl);
        foreach (var key in jdata.GetDictKeyList() ?? [])
            url.AddParam(key, jdata.GetStringDataByKey(key) ?? "");

        UinValue = jdata.GetStringDataByKey("uin") ?? "";
        MiniGameAuthDefine.IsFromAd = jdata.GetStringDataByKey("isFromAd") == "1";
        ChannelExtraParam = ToJson("uniq_id", jdata.GetStringDataByKey("uniqId") ?? "");
        GameId = jdata.GetStringDataByKey("gameid") ?? "";
        ThirdPartyUID = jdata.GetStringDataByKey("open_id") ?? "";
        MiniGameAppID = jdata.GetStringDataByKey("wx_mg_appid") ?? "";
        ChannelType = DZorLib.GetChannelName();
        var idTypeElsewhere = DPlatform.IsIosPlatform() ? "idfa" : "";
        url.AddParam("device_id", DZorLib.GetDeviceID())
            .AddParam("channel_type", ChannelType)
            .AddParam("statistics_name", DZorLib.GetStatisticsName())
            .AddParam("zorgame_uuid", GuidMgr.Instance.ZorGameUUID)
            .AddParam("pkg_name", PlatformConfigMgr.Instance.PackageName)
            .AddParam("device_id_type", DPlatform.IsAndroidPlatform() ? "imei" : idTypeElsewhere);
        if (MiniGameLib.IsMiniGame())
            AddLaunchSource(url, jdata);

        SendAuthRequest(url);
    }

    /// <summary>Logs out in order to enter another server with the same account.</summary>
    public void LogoutToSelectServer() => Logout(changeAccount: false);

    /// <summary>Logs out of the role and the account.</summary>
    public void OnPlatformLogout()
    {
        NeedsForm = true;
        Logout(changeAccount: true);
    }

    /// <summary>Ends the session: clears the role's data, disconnects, and returns to the title screen.</summary>
    public void OnLogoutSuccess(bool changeAccount)
    {
        GameClient.Instance.SetWatchReconnect(false);
        GameTimerMgr.Instance.DestroyTimer(ref m_autoTimer);
        DataCenterSys.Instance.CleanClientData();
        DZorLib.DealMessage(SdkMessage.LoggedOut, "");
        if (changeAccount)
            DataCenterSys.Instance.CurrAccount = new();

        CurrAuthAccount = null;
        GameClient.Instance.Shutdown();
        GameEvent.Get<ILoginUI>().OnAuthLogout();
    }

    /// <summary>Adds the friend whose link started the game to the request, and remembers the reward card that did.</summary>
    private static void AddLaunchSource(HttpRequestUrl url, DJsonData login)
    {
        url.AddParam("inviter_svrid", MiniGameShareInfo.m_inviter_svrid).AddParam("inviter_roleid", MiniGameShareInfo.m_inviter_roleid)
            .AddParam("inviter_type", MiniGameShareInfo.m_inviter_type).AddParam("inviter_chapterId", MiniGameShareInfo.m_inviter_chapterId);
        var isForReward = MiniGameLib.IsDyGame() && login.GetStringDataByKey("start_page") == "reward";
        if (isForReward && login.GetStringDataByKey("card_id") is { } card)
            DouYinDataMgr.Instance.CardId = card;
    }

    private static string ToJson(string key, string value)
    {
        var json = new DJsonData();
        json.AddDictData(key, value);
        return DJson.Serialize(json) ?? "";
    }

    private static void ShowAuthResultError(AuthAccountObject? account)
    {
        // The codes in this range have messages of their own, with consecutive ids.
        const int firstKnown = 6, lastKnown = 9;
        if (account is null)
            UISys.Mgr.ShowTipMsg("auth login failed, Ret:-2"); // the reply isn't JSON
        else if (account.ret is >= firstKnown and <= lastKnown)
            UISys.Mgr.ShowTipMsg(TextDefine.ID_ERR_ACC_FORBIDDEN + account.ret - firstKnown);
        else
            UISys.Mgr.ShowTipMsg(TextDefine.ID_ERR_ACC_NOT_DEFINE, account.ret);
    }

    private void SendAuthRequest(HttpRequestUrl url, Action? accepted = null)
    {
        GameEvent.Get<ICommUI>().ShowWaitUI(WaitId.Connect);
        DHttpRequest.Request(url.UrlFullPath, (result, text) => HandleAuthRes(result, text, accepted));
    }

    /// <summary>Stores the account from the reply of the account service, or shows its error.</summary>
    private void HandleAuthRes(int result, string text, Action? accepted)
    {
        GameEvent.Get<ICommUI>().RemoveAsyncWaitRecord(WaitRecord);
        GameEvent.Get<ICommUI>().FinWaitUI(WaitId.Connect);
        if (LoginSys.Instance.NeedLogout || !ZorUtil.CheckValidClient())
            return;

        if (result != 0)
        {
            ReportFailure((CSMsgResult)result);
            UISys.Mgr.ShowTipMsg($"{G.R(TextDefine.ID_TIPS_AUTH_ERROR)}[{(CSMsgResult)result}]");
            return;
        }

        CurrAuthAccount = AuthAccountObject.Parse(text);
        NeedsForm = !IsAuthSuccess;
        if (!IsAuthSuccess)
        {
            ShowAuthResultError(CurrAuthAccount);
            ReportFailure(CSMsgResult.InternalError);
            return;
        }

        accepted?.Invoke();
        GameEvent.Get<ILoginUI>().OnAuthResult(CSMsgResult.NoError, CurrAuthAccount);
        GameEvent.Get<ILoginUI>().OnAuthSuccess();
        DZorLib.DealMessage(SdkMessage.Authenticated, text);
    }

    private static void ReportFailure(CSMsgResult result)
    {
        GameEvent.Get<ILoginUI>().OnAuthResult(result, null);
        GameEvent.Get<ILoginUI>().OnAuthFailed();
        DZorLib.DealMessage(SdkMessage.AuthFailed, "");
    }

    /// <summary>Sends the logout without waiting for a reply, and ends the session shortly after.</summary>
    private void Logout(bool changeAccount)
    {
        if (!IsAuthSuccess || GameRuntime.IsSkillEditor)
            return;

        if (GameClient.Instance.IsEntered)
            GameClient.Instance.SendCSMsg(ProtoUtil.BuildCSMsg(Command<CSActLogoutReq>.Id), Command<CSActLogoutRes>.Id, null, needShowWaitUI: false);

        GameTimerMgr.Instance.DestroyTimer(ref m_autoTimer);
        m_autoTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(c_logoutTimerName, c_logoutDelay, () => OnLogoutSuccess(changeAccount));
    }
}
