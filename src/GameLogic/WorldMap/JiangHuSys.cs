using System.Numerics;
using net;
using ResDef;

namespace Q9Game;

/// <summary>Whether the hero is on the server's map, where other players see him.</summary>
public enum JiangHuNetMode
{
    ONLINE,
    OFFLINE,
}

/// <summary>Steps of entering and leaving the server's map.</summary>
public enum JiangHuNetScenePhase
{
    SCENEPHASE_NONE,
    SCENEPHASE_LOADING,
    SCENEPHASE_ENTER,
    SCENEPHASE_EXITING,
    SCENEPHASE_EXIT,
}

/// <summary>The shared world map. The hero enters it offline at once, and other players appear when the server has let him in.</summary>
public sealed class JiangHuSys : BaseLogicSys<JiangHuSys>
{
    /// <summary>Distance that the joystick moves the hero with each request.</summary>
    private const float c_stride = 70;

    /// <summary>Least seconds between two requests to leave the server's map.</summary>
    private const float c_quitInterval = 2;
    private const int c_frameRate = 60, c_mapMusic = 7, c_homeMusic = 2;

    private JiangHuNetScenePhase m_netScenePhase;
    private float m_LastExitJiangHuTime, m_LastExitJiangHuReqTime = -c_quitInterval;

    public JiangHuDataMgr JiangHuDataMgr { get; } = new();

    public JiangHuActorMgr JiangHuActorMgr { get; } = new();

    /// <summary>Whether the world map is the current page.</summary>
    public bool IsInJiangHu { get; private set; }

    private static JiangHuNetMgr Net => JiangHuNetMgr.Instance;

    /// <summary>Online from the server's confirmation of the entry until that of the exit.</summary>
    public JiangHuNetMode GetNetMode() =>
        m_netScenePhase is JiangHuNetScenePhase.SCENEPHASE_ENTER or JiangHuNetScenePhase.SCENEPHASE_EXITING ? JiangHuNetMode.ONLINE : JiangHuNetMode.OFFLINE;

    public override void OnUpdate()
    {
        JiangHuActorMgr.OnUpdate(GameTime.deltaTime);
        if (!IsInJiangHu)
            UpdateExitJiangHuSys();
    }

    public override void OnRoleLogout()
    {
        IsInJiangHu = false;
        OnExitJiangHuMapSuccess();
        JiangHuDataMgr.ClearData();
    }

    /// <summary>Enters the map. Who has only just left it is still there: then the music of the home screen goes on.</summary>
    public void EnterJiangHuMapUI()
    {
        IsInJiangHu = true;
        if (m_netScenePhase == JiangHuNetScenePhase.SCENEPHASE_ENTER)
            return;

        RequestEntry();
        ApplyMusicAndFrameRate();
    }

    /// <summary>Leaves the page. The hero leaves the server's map only after a delay, so that the player can return at once.</summary>
    public void ExitJiangHuMapUI()
    {
        if (!IsInJiangHu)
            return;

        IsInJiangHu = false;
        m_LastExitJiangHuTime = GameTime.unscaledTime;
        if (!BattleSys.Instance.IsInBattle())
            ApplyMusicAndFrameRate();
    }

    /// <summary>Sets music and frame rate for the world map or the home screen.</summary>
    public void ApplyMusicAndFrameRate()
    {
        SetJianghuFrameRate(IsInJiangHu ? c_frameRate : ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OutBattleFrameRate));
        AudioSys.GameMgr.PlayBgmAsSet(IsInJiangHu ? c_mapMusic : c_homeMusic);
    }

    /// <summary>Enters the server's map again, because a new connection isn't on it.</summary>
    public void OnReconnected()
    {
        OnExitJiangHuMapSuccess();
        if (IsInJiangHu)
            RequestEntry();
    }

    public void EnterJiangHuMapSuccess(CSEnterJiangHuMapRes reply)
    {
        // On a full map the hero walks alone, without a connection to the other players.
        if (reply.MapIsFull != 0)
        {
            m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_NONE;
            return;
        }

        JiangHuDataMgr.OnLoadOwnerPlayerData(reply.ActorData);
        Net.OnMapSceneLoadReq(JiangHuDataMgr.GetMapGID());
    }

    public void OnMapSceneLoadedSuccess()
    {
        if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_LOADING)
            return;

        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_ENTER;
        EnterOneMapActor(JiangHuDataMgr.SelfPlayerData, isSelf: true);
    }

    public void EnterJiangHuMapFail()
    {
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_NONE;
        OnLoadJiangHuMapOffLine();
    }

    /// <summary>Removes all players from the map, after the hero has left the server's map for whatever reason.</summary>
    public void OnExitJiangHuMapSuccess()
    {
        JiangHuActorMgr.RecycleAllJiangHuActor();
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_EXIT;
    }

    /// <summary>Handles the reply to an exit. It doesn't count if the player has entered the map again meanwhile.</summary>
    public void OnQuitReply()
    {
        if (m_netScenePhase == JiangHuNetScenePhase.SCENEPHASE_EXITING)
            OnExitJiangHuMapSuccess();
    }

    public void EnterOneMapActor(JiangHuPlayerData record, bool isSelf)
    {
        if (JiangHuActorMgr.EnterOneActor(record, isSelf))
            Net.OnReqPlayerDetailInfo(record.RoleID, record.WorldID);
    }

    public void HostActorStartMove(Vector2 direction)
    {
        if (JiangHuActorMgr.GetHostActor() is not { } host || direction == Vector2.Zero)
            return;

        if (StartMove(host, host.GetActorPos() + (Vector2.Normalize(direction) * c_stride)))
            host.OnArrival = null;
    }

    /// <param name="place">Relative to the middle of the floor.</param>
    /// <param name="onArrival">Runs at the target, unless the player steers elsewhere before.</param>
    public void HostActorStartMoveToTargetPos(Vector2 place, Action? onArrival = null)
    {
        if (JiangHuActorMgr.GetHostActor() is not { } host)
            return;

        GameEvent.Get<IJiangHuTaskUI>().CloseTaskUI();
        host.OnArrival = null;
        if (StartMove(host, place + (JiangHuDataMgr.FloorSize / 2)))
            host.OnArrival = onArrival;
        else
            onArrival?.Invoke();
    }

    private static void SetJianghuFrameRate(int rate)
    {
        if (!BattleSys.Instance.IsInBattle())
            DEngineUtil.SetFrameRate(rate);
    }

    private void RequestEntry()
    {
        if (DataCenterSys.Instance.m_curPlayerData is null)
            return;

        OnLoadJiangHuMapOffLine();
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_LOADING;
        Net.OnEnterJiangHuMapReq();
    }

    private void OnLoadJiangHuMapOffLine()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        JiangHuActorMgr.RecycleAllJiangHuActor();
        JiangHuDataMgr.OnLoadOffLineMap(player);
        GameEvent.Get<IJiangHuUI>().OnLoadMap();
        EnterOneMapActor(JiangHuDataMgr.SelfPlayerData, isSelf: true);
    }

    /// <returns>False if the hero is there already.</returns>
    private bool StartMove(JiangHuActor host, Vector2 target)
    {
        var from = host.GetActorPos();
        var to = JiangHuMapUtils.GetCanReachPos(from, target, JiangHuDataMgr.FloorSize);
        if (JiangHuMapUtils.IsSamePlace(from, to))
            return false;

        if (GetNetMode() == JiangHuNetMode.ONLINE)
            Net.OnMapActorMoveReq(host.GetGuid(), from, to);

        host.WalkTo(to);
        return true;
    }

    private void UpdateExitJiangHuSys()
    {
        if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_ENTER)
        {
            if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_LOADING)
                JiangHuActorMgr.RecycleAllJiangHuActor();

            return;
        }

        var now = GameTime.unscaledTime;
        var leaveDelay = JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.LEAVEJIANGHUDELAYTIMES);
        if (now - m_LastExitJiangHuTime < leaveDelay || now - m_LastExitJiangHuReqTime < c_quitInterval)
            return;

        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_EXITING;
        m_LastExitJiangHuReqTime = now;
        Net.OnExitJiangHuMapReq();
    }
}
