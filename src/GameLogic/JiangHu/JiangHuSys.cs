using System.Numerics;
using net;
using ResDef;

namespace Q9Game;

public enum JiangHuNetMode
{
    ONLINE,
    OFFLINE,
}

public enum JiangHuNetScenePhase
{
    SCENEPHASE_NONE,
    SCENEPHASE_LOADING,
    SCENEPHASE_ENTER,
    SCENEPHASE_EXITING,
    SCENEPHASE_EXIT,
}

/// <summary>The world map that players share. The hero stands on it at once, alone; the others come when the server has let him in.</summary>
public sealed class JiangHuSys : BaseLogicSys<JiangHuSys>
{
    private const float c_stride = 70, c_quitInterval = 2;
    private const int c_frameRate = 60, c_mapMusic = 7, c_homeMusic = 2;

    private JiangHuNetScenePhase m_netScenePhase;
    private float m_LastExitJiangHuTime, m_LastExitJiangHuReqTime = -c_quitInterval;

    public JiangHuDataMgr JiangHuDataMgr { get; } = new();

    public JiangHuActorMgr JiangHuActorMgr { get; } = new();

    /// <summary>The player is looking at the map.</summary>
    public bool IsInJiangHu { get; private set; }

    private static JiangHuNetMgr Net => JiangHuNetMgr.Instance;

    /// <summary>Online from the moment when the server has let him in until it has let him go.</summary>
    public JiangHuNetMode GetNetMode() =>
        m_netScenePhase is JiangHuNetScenePhase.SCENEPHASE_ENTER or JiangHuNetScenePhase.SCENEPHASE_EXITING ? JiangHuNetMode.ONLINE : JiangHuNetMode.OFFLINE;

    public override void OnUpdate()
    {
        JiangHuActorMgr.OnUpdate(GameTime.deltaTime);
        if (!IsInJiangHu) UpdateExitJiangHuSys();
    }

    public override void OnRoleLogout()
    {
        IsInJiangHu = false;
        OnExitJiangHuMapSuccess();
        JiangHuDataMgr.ClearData();
    }

    public void EnterJiangHuMapUI()
    {
        IsInJiangHu = true;
        SetHomeMood();
        if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_ENTER) EnterAnew();
    }

    /// <summary>The server keeps his place for a while, so that he can come right back.</summary>
    public void ExitJiangHuMapUI()
    {
        if (!IsInJiangHu) return;
        (IsInJiangHu, m_LastExitJiangHuTime) = (false, GameTime.unscaledTime);
        if (BattleSys.Instance.IsInBattle()) return;
        SetHomeMood();
    }

    /// <summary>The map has a tune of its own, and more frames, also when the player comes back to it from a window.</summary>
    public void SetHomeMood()
    {
        SetJianghuFrameRate(IsInJiangHu ? c_frameRate : ParamConfigMgr.Instance.GetIntParam(FuncIdDef.OutBattleFrameRate));
        AudioSys.GameMgr.PlayBgmAsSet(IsInJiangHu ? c_mapMusic : c_homeMusic);
    }

    /// <summary>A new connection has no place on the server's map.</summary>
    public void OnReconnected()
    {
        OnExitJiangHuMapSuccess();
        if (IsInJiangHu) EnterAnew();
    }

    public void EnterJiangHuMapSuccess(CSEnterJiangHuMapRes reply)
    {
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
        if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_LOADING) return;
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_ENTER;
        EnterOneMapActor(JiangHuDataMgr.SelfPlayerData, true);
    }

    public void EnterJiangHuMapFail()
    {
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_NONE;
        OnLoadJiangHuMapOffLine();
    }

    /// <summary>He has no place on the server's map any more, whoever ended it.</summary>
    public void OnExitJiangHuMapSuccess()
    {
        JiangHuActorMgr.RecycleAllJiangHuActor();
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_EXIT;
    }

    /// <summary>A player who has come back meanwhile has asked for the map again, and stays on it.</summary>
    public void OnQuitReply()
    {
        if (m_netScenePhase == JiangHuNetScenePhase.SCENEPHASE_EXITING) OnExitJiangHuMapSuccess();
    }

    public void EnterOneMapActor(JiangHuPlayerData record, bool isSelf)
    {
        if (JiangHuActorMgr.EnterOneActor(record, isSelf)) Net.OnReqPlayerDetailInfo(record.RoleID, record.WorldID);
    }

    public void HostActorStartMove(Vector2 direction)
    {
        if (JiangHuActorMgr.GetHostActor() is not { } host || direction == Vector2.Zero) return;
        if (StartMove(host, host.GetActorPos() + (Vector2.Normalize(direction) * c_stride))) host.OnArrival = null;
    }

    /// <param name="place">From the middle of the floor.</param>
    /// <param name="onArrival">Is dropped when the player steers elsewhere.</param>
    public void HostActorStartMoveToTargetPos(Vector2 place, Action? onArrival = null)
    {
        if (JiangHuActorMgr.GetHostActor() is not { } host) return;
        GameEvent.Get<IJiangHuTaskUI>().CloseTaskUI();
        host.OnArrival = null;
        if (StartMove(host, place + (JiangHuDataMgr.FloorSize / 2))) host.OnArrival = onArrival;
        else onArrival?.Invoke();
    }

    private static void SetJianghuFrameRate(int rate)
    {
        if (!BattleSys.Instance.IsInBattle()) DEngineUtil.SetFrameRate(rate);
    }

    private void EnterAnew()
    {
        if (DataCenterSys.Instance.m_curPlayerData is null) return;
        OnLoadJiangHuMapOffLine();
        m_netScenePhase = JiangHuNetScenePhase.SCENEPHASE_LOADING;
        Net.OnEnterJiangHuMapReq();
    }

    private void OnLoadJiangHuMapOffLine()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player) return;
        JiangHuActorMgr.RecycleAllJiangHuActor();
        JiangHuDataMgr.OnLoadOffLineMap(player);
        GameEvent.Get<IJiangHuUI>().OnLoadMap();
        EnterOneMapActor(JiangHuDataMgr.SelfPlayerData, true);
    }

    /// <returns>False when he is there already.</returns>
    private bool StartMove(JiangHuActor host, Vector2 target)
    {
        var from = host.GetActorPos();
        var to = JiangHuMapUtils.GetCanReachPos(from, target, JiangHuDataMgr.FloorSize);
        if (JiangHuMapUtils.IsSamePlace(from, to)) return false;
        if (GetNetMode() == JiangHuNetMode.ONLINE) Net.OnMapActorMoveReq(host.GetGuid(), from, to);
        host.WalkTo(to);
        return true;
    }

    private void UpdateExitJiangHuSys()
    {
        if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_ENTER)
        {
            if (m_netScenePhase != JiangHuNetScenePhase.SCENEPHASE_LOADING) JiangHuActorMgr.RecycleAllJiangHuActor();
            return;
        }

        var now = GameTime.unscaledTime;
        var leaveDelay = JiangHuConfigMgr.Instance.GetFloatParam(JiangHuFuncID.LEAVEJIANGHUDELAYTIMES);
        if (now - m_LastExitJiangHuTime < leaveDelay || now - m_LastExitJiangHuReqTime < c_quitInterval) return;
        (m_netScenePhase, m_LastExitJiangHuReqTime) = (JiangHuNetScenePhase.SCENEPHASE_EXITING, now);
        Net.OnExitJiangHuMapReq();
    }
}
