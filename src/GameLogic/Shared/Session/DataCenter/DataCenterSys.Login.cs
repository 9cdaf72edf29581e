using BattleCore;
using Engine;
using net;

namespace Q9Game;

/// <summary>The login, from the connection to the first screen, and the login after a lost connection.</summary>
public sealed partial class DataCenterSys
{
    /// <summary>Reason of a logout that the player asked for in order to change the account: no message tells him about it.</summary>
    private const int c_switchAccount = 6;

    /// <summary>The server's numbers for the platforms.</summary>
    private const int c_onWeb = 1, c_inVideoHost = 2;

    /// <summary>Whether the first screen after the login has opened.</summary>
    private bool m_isActLoginOver;

    /// <summary>Address of a web game that new players play first; empty if there is none.</summary>
    private string m_webGame = "";

    /// <summary>Connects to the selected server.</summary>
    public void StartLoginGame()
    {
        if (DirMgr.GetWorldInfo(DirMgr.SelectWorldId) is not { } world)
            return;

        DLogger.Assert(AuthMgr.IsAuthSuccess, "account has not author");
        if (!world.CanEnter(out var reason))
        {
            UISys.Mgr.ShowTipMsg(reason);
            return;
        }

        if (PlatformConfigMgr.Instance.IsServerOutdated)
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_ERR_SERVER_OUTDATED);
            return;
        }

        var save = ClientSaveData.Instance.GetSaveData<LoginSaveData>();
        save.m_lastLoginSvrId = world.world_id;
        save.Save();
        GameClient.Instance.SetEncryptKey(PlatformConfigMgr.Instance.EncryptKey);
        ClientConnectWatcher.CheckClientVersion();
        if (GameClient.Instance.IsEntered)
            return;

        DirMgr.LoginWorldId = world.world_id;
        GameClient.Instance.Connect(world.host, world.port, reconnect: false);
    }

    /// <summary>Sends the account's login, which must be the first request on a connection.</summary>
    public void OnServerConnected(bool isReconnect)
    {
        if (AuthMgr.CurrAuthAccount is not { } account)
            return;

        GameClient.Instance.SendRequest<CSActLoginReq, CSActLoginRes>(req => FillLoginRequest(req, account, isReconnect), HandleActLoginRes);
    }

    private void FillLoginRequest(CSActLoginReq req, AuthAccountObject account, bool isReconnect)
    {
        req.Uin = account.uin;
        req.AuthTime = (int)account.authtime;
        req.LoginKey = account.loginkey;
        req.ChannelName = account.channelname;
        req.SvrID = DirMgr.LoginWorldId;
        req.Reconnect = (byte)(isReconnect ? 1 : 0);
        req.NetworkType = GameClient.GetNetworkType();
        req.BattleVersion = BattleCoreMgr.GetBattleVersion();
        req.Version = BaseConfigInfo.Version;
        req.ChannelID = DZorLib.GetChannelId();
        req.AccountName = AuthMgr.UinValue;
        req.DeviceModel = App.DeviceModel;
        req.DeviceImei = DZorLib.GetDeviceID();
        req.PkgName = PlatformConfigMgr.Instance.PackageName;
        req.MiniGameChannelName = BaseConfigInfo.PlatformName;
        req.LoginExtraParam.ChannelParam = AuthMgr.ChannelExtraParam;
        req.LoginExtraParam.ThirdPartyUID = AuthMgr.ThirdPartyUID;
        req.LoginExtraParam.GameID = int.TryParse(AuthMgr.GameId, out var game) ? game : 0;
        if (MiniGameLib.IsMiniGame() && MiniGameLib.IsDyGame())
            req.LoginExtraParam.PlatformType = c_inVideoHost;
        else if (DPlatform.IsWebGLPlatform())
            req.LoginExtraParam.PlatformType = c_onWeb;

        req.InviterSvrID = int.TryParse(MiniGameShareInfo.m_inviter_svrid, out var server) ? server : 0;
        req.InviterRoleID = ulong.TryParse(MiniGameShareInfo.m_inviter_roleid, out var inviter) ? inviter : 0;
    }

    /// <summary>Goes on with the role after the game server has accepted the account.</summary>
    private void HandleActLoginRes(CSActLoginRes res)
    {
        GameClient.Instance.Status = GameClientStatus.StatusEnter;
        GameClient.Instance.SetWatchReconnect(true);
        GameClient.Instance.SetSimpleEncKey(res.SimpleEncKey);
        if (DirMgr.LoginWorld is { } world)
        {
            world.ReportToSdk();
            DEventLogReport.EndEnterServer();
        }

        var account = AuthMgr.CurrAuthAccount!;
        CurrAccount = new()
        {
            m_uin = account.uin,
            m_authtime = account.authtime,
            m_channelname = account.channelname,
            m_channeltype = account.channeltype,
            m_isbind = account.isbind,
        };

        // After a quick login the client sends nothing more, and waits for the role's data.
        if (res.Reconnect != 0)
            OnReconnect();
        else if (res.QuickLogin != 1)
            EnterRole(res);
    }

    /// <summary>Continues after a lost connection. The server has kept the role's session, so it needn't be logged in again.</summary>
    private static void OnReconnect()
    {
        UISys.Mgr.ShowTipMsg(TextDefine.ID_ERR_RECONNECT_SUCC);
        BattleSys.Instance.m_levelMgr.OnReconnect();
    }

    /// <summary>After a lost connection, logs the same role in again. Otherwise continues with the account's role, or with creating one.</summary>
    private void EnterRole(CSActLoginRes res)
    {
        if (m_curPlayerData is not null)
        {
            LoginShareData.Instance.ReqRoleLogin(res.UinInfo.RoleID);
            return;
        }

        SvrOpenTime = res.SvrOpenTime;
        GameEvent.Get<ILoginUI>().OnAccountLoginOK(res.IsHaveRole == 1, res.UinInfo.RoleID);
    }

    /// <summary>Called after a role's login, also after one that follows a lost connection.</summary>
    private void HandleRoleLoginRes(CSRoleLoginRes res)
    {
        var isFirst = m_curPlayerData is null;
        m_curPlayerData ??= new();
        ProcessRoleData(res.RoleData, isDirty: false);
        m_curPlayerData.UpdateRoleUin(res.UinInfo);
        m_webGame = res.RoleData.HaveH5GameData != 0 ? res.RoleData.H5GameData.Url : "";
        m_curPlayerData.IsMinGameActOn = res.IsMiniGameActOn == 1;
        var save = ClientSaveData.Instance.GetSaveData<LoginSaveData>();
        save.m_lastLoginTime = (int)res.LastLogoutTime;
        save.Save();
        RoleScreenInfoReq();
        foreach (var feature in DataModules.LoginModules)
            Guard.Run(feature, static f => f.OnLoginData());

        ExportMobileParameterReq();
        if (!isFirst)
        {
            BattleSys.Instance.m_levelMgr.OnReconnect();
            return;
        }

        DZorLib.DealMessage(SdkMessage.RoleName, m_curPlayerData.roleName);
        DZorLib.DealMessage(SdkMessage.RoleId, $"{m_curPlayerData.roleid}");
        DZorLib.DealMessage(SdkMessage.PayAddress, PlatformConfigMgr.Instance.PayUrl);
        DZorLib.DealMessage(SdkMessage.RoleCreateTime, $"{m_curPlayerData.CreateTime}");
        DEventLogReport.UpdatePlayerInfo($"{CurrAccount.m_uin}", m_curPlayerData.roleName, $"{DirMgr.LoginWorldId}");
        DEventLogReport.EndEnterGameScene();
        DCrashReport.SetUserID($"{m_curPlayerData.roleid}");
        GameEvent.Get<ICommUI>().ShowLoadingUI(OnLoadingShown);
    }

    /// <summary>The role's login failed: disconnects, and returns from role creation to the title screen.</summary>
    private void OnRoleLoginFailed()
    {
        if (m_curPlayerData is not null)
            return;

        GameClient.Instance.SetWatchReconnect(false);
        GameClient.Instance.Shutdown();
        if (!UISys.Mgr.CheckWindowValid<InputRoleNameUI>())
            return;

        GameEvent.Get<ILoginUI>().CloseCreateRoleUI();
        GameEvent.Get<ILoginUI>().ShowMainLogin();
    }

    private void OnLoadingShown()
    {
        GameEvent.Get<ILoginUI>().CloseCreateRoleUI();
        GameEvent.Get<ILoginUI>().CloseMainLogin();
        if (m_webGame.Length == 0 || GuideSys.Instance.HavePassGuide())
        {
            OnLoginComplete();
        }
        else
        {
            DWebView.OpenH5GameWebView(m_webGame, _ =>
            {
                DWebView.CloseWebView();
                OnLoginComplete();
            });
        }

        ReportLastLogin();
    }

    private void ReportLastLogin()
    {
        if (m_curPlayerData is not { LastLoginTime: not 0 and var time })
            return;

        var date = new DateFormatParam { mask = DateFormatParam.All, strYear = "-", strMonth = "-", strDay = " ", strHour = ":", strMin = ":" };
        DealMessageUtil.Instance.DealMessageFuc("LastLoginTime", TimeUtil.GetDateFormat((uint)time, date, toSvrLocalTime: true));
    }

    private void OnLoginComplete()
    {
        if (m_isActLoginOver)
            return;

        m_isActLoginOver = true;
        if (BattleSys.Instance.IsInBattle())
            GameEvent.Get<ICommUI>().OnLoadFinish();
        else if (GuideSys.Instance.HavePassGuide())
            GameEvent.Get<ICommUI>().ShowGameMainUI(static () => GameEvent.Get<ICommUI>().OnLoadFinish());
        else
            GuideSys.Instance.Begin();
    }

    /// <summary>Handles the reply to a logout, and a kick by the server.</summary>
    private void HandleActLoginOutRes(CSMsgResult result, CSPkg? pkg)
    {
        if (pkg is null)
            return;

        var reason = pkg.Body.ActLogoutRes.GameReason;
        var text = pkg.Body.ActLogoutRes.GameReasonStr;
        AuthMgr.OnLogoutSuccess(changeAccount: true);
        if (reason == c_switchAccount)
            return;

        GameEvent.Get<IShopUI>().ShowNotEnoughConfirmUI(new()
        {
            m_titleId = TextDefine.ID_LABEL_COMM_TIP,
            m_content = reason == 0 && !string.IsNullOrEmpty(text) ? text : G.R(TextDefine.ID_ERR_KICKOUT_CODE_BEG + reason),
            BtnText = G.R(TextDefine.ID_LABEL_COMM_CONFIRM),
            m_confirmCallback = ZorPlatform.QuitGame,
        });
    }
}
