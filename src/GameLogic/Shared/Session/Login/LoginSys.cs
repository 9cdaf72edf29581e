/*
 * Reacts to the login's events and picks the next step. A successful authentication leads to the
 * region and then to StartLoadDir, which requests the server list and starts the timer that
 * repeats the request. Once the game server accepts the account, the timer stops and the role is
 * logged in or created through LoginShareData.
 */
using ResDef;

namespace Q9Game;

/// <summary>Controls the login: loads the server list after the authentication, and logs in or creates a role after the connection.</summary>
public sealed partial class LoginSys : Singleton<LoginSys>
{
    /// <summary>Seconds between two requests of the server list, and from a failed authentication to the announcements.</summary>
    private const float c_refreshTime = 120, c_noticeDelay = 4;

    private readonly CommFlagSaveData m_saveData = ClientSaveData.Instance.GetSaveData<CommFlagSaveData>();
    private GameTimer? m_refreshSvrTimer, m_noticeTimer;

    public LoginSys()
    {
        GameEvent.AddListener(ILoginUI_Event.OnAuthSuccess, OnAuthSuccess);
        GameEvent.AddListener(ILoginUI_Event.LoadGlobalRegionSuc, StartLoadDir);
        GameEvent.AddListener(ILoginUI_Event.OnAuthFailed, OnAuthFailed);
        GameEvent.AddListener(ILoginUI_Event.OnAuthLogout, StopCheckSvrTimer);
        GameEvent.AddListener<bool, ulong>(ILoginUI_Event.OnAccountLoginOK, OnActLoginOK);
        RegisterSdkCallbacks();
    }

    private static WorldDirMgr Directory => DataCenterSys.Instance.DirMgr;

    /// <summary>Loads the server list, and the terms or announcements.</summary>
    public void StartLoadDir()
    {
        // The terms take the place of the announcements. A mini-game gets neither, since
        // IsFirstOpenUserPrivacy is false there.
        if (IsFirstOpenUserPrivacy() && CheckNeedUserPrivacy())
            LoadUserPrivacy("user");
        else if (!MiniGameLib.IsMiniGame())
            LoadNotify();

        Directory.LoadDir(refreshSelect: true);
        StartCheckSvrTimer();
    }

    public void StartCheckSvrTimer()
    {
        StopCheckSvrTimer();
        GameTimerMgr.Instance.CreateLoopTimer(ref m_refreshSvrTimer, "loginSys", c_refreshTime, static () => Directory.LoadDir(refreshSelect: false));
    }

    public void StopCheckSvrTimer() => GameTimerMgr.Instance.DestroyTimer(ref m_refreshSvrTimer);

    private void OnAuthSuccess()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_noticeTimer);
        // On true, the list waits for LoadGlobalRegionSuc, whose listener is StartLoadDir too.
        if (!GlobalRegionSys.Instance.LoadGlobalRegion())
            StartLoadDir();
    }

    private void OnAuthFailed()
    {
        StopCheckSvrTimer();
        GameTimerMgr.Instance.DestroyTimer(ref m_noticeTimer);
        // A login that succeeds within these 4 seconds destroys the timer in OnAuthSuccess, so
        // StartLoadDir alone decides what is shown.
        m_noticeTimer = GameTimerMgr.Instance.CreateOnceTimer(nameof(OnAuthFailed), c_noticeDelay, LoadNotify);
    }

    private void OnActLoginOK(bool haveRole, ulong roleID)
    {
        StopCheckSvrTimer();
        if (haveRole)
        {
            DEventLogReport.RoleLoginDir();
            LoginShareData.Instance.ReqRoleLogin(roleID);
        }
        else
        {
            DEventLogReport.StartCreateRole();
            // With the parameter at 1, a mini-game's player gets a role unasked; at 0, the
            // creation screen opens. CreateAnyRole falls back to that screen if the server
            // refuses.
            if (MiniGameLib.IsMiniGame() && ParamConfigMgr.Instance.GetIntParam(FuncIdDef.AutoLoginParam) >= 1)
                LoginShareData.Instance.CreateAnyRole();
            else
                GameEvent.Get<ILoginUI>().ShowCreateRoleUI();
        }
    }
}
