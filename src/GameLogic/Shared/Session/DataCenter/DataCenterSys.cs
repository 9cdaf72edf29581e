using Engine;
using net;

namespace Q9Game;

/// <summary>Manages the session with the game server, and owns the data of the logged-in role.</summary>
public sealed partial class DataCenterSys : BaseLogicSys<DataCenterSys>
{
    /// <summary>Data of the role; null while none is logged in.</summary>
    public PlayerData? m_curPlayerData;

    private readonly List<IDataCenterModule> m_listModule = [];

    /// <summary>Whether a mini-game still has to log in automatically, which it does once per run.</summary>
    public bool IsNeedAutoLogin { get; set; } = true;

    public WorldDirMgr DirMgr { get; } = new();

    public AccountAuthMgr AuthMgr { get; } = new();

    /// <summary>The account of the current session.</summary>
    public AccountData CurrAccount { get; set; } = new();

    /// <summary>Server seconds at which the server was first opened.</summary>
    public uint SvrOpenTime { get; private set; }

    public override bool OnInit()
    {
        RegCmdHandle();
        foreach (var module in DataModules.All)
        {
            if (Guard.Run(module, static m => m.Init()))
                m_listModule.Add(module);
        }

        // No module, as it keeps nothing of a role.
        SettingNetMgr.Instance.RegCmdHandle();
        ClientGm.Instance.Init();
        DZorLib.DealMessage(SdkMessage.GameStarted, "");
        return true;
    }

    public override void OnUpdate()
    {
        GameClient.Instance.OnUpdate();

        // A module may log the role out.
        for (var i = 0; m_curPlayerData is not null && i < m_listModule.Count; i++)
            Guard.Run(m_listModule[i], static module => module.OnUpdate());
    }

    public override void OnDestroy() => GameClient.Instance.Destroy();

    /// <summary>Clears all data of the role, and shows the login screen.</summary>
    public void CleanClientData()
    {
        if (m_curPlayerData is not null)
        {
            if (BattleSys.Instance.IsInBattle())
                BattleSys.Instance.LeaveBattle(jumpMain: false);

            UISys.Mgr.CloseAllWindow(isLogout: true);
            foreach (var module in m_listModule)
                Guard.Run(module, static m => m.OnRoleLogout());

            GameApp.Instance.RoleLogout();
            ImageLoaderMgr.Instance.ClearData();

            // After the features, which may still ask what is open.
            ActivityDataMgr.Instance.OnRoleLogout();
            m_curPlayerData = null;
            DEventLogReport.UpdatePlayerInfo("", "", "");
            m_isActLoginOver = false;
        }

        GameEvent.Get<ILoginUI>().ShowMainLogin();
    }

    private void RegCmdHandle()
    {
        var client = GameClient.Instance;
        client.RegCmdHandle(Command<CSRoleLoginRes>.Id, GameClient.WithErrorMessages<CSRoleLoginRes>(HandleRoleLoginRes, onFailed: OnRoleLoginFailed));
        client.RegCmdHandle(Command<CSActLogoutRes>.Id, HandleActLoginOutRes);
        client.Listen<CSNotifyRoleDataDirty>(push => ProcessRoleData(push.RoleData, isDirty: true));
        client.Listen<CSNotifySvrTime>(static push => TimeUtil.SetServerTime(push.SvrTime, push.tz_minuteswest));
        client.Listen<CSBroadcastNotifyRes>(HandleNotifyWorldTip);
        client.Listen<CSNotifyChargeQuota>(static push => DealMessageUtil.Instance.DealMessageCharge(push.ChargeQuota));
        client.Listen<CSNotifyActivityOpenConfig>(ActivityDataMgr.Instance.OnActivityOpenConfig);
        PlayerPushes.Listen(client);
    }
}
