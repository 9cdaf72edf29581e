using net;
using ResDef;

namespace Q9Game;

/// <summary>Sends regular heartbeats to detect a dead connection, and measures the ping.</summary>
public sealed class HeartBeat(GameClient client)
{
    /// <summary>Round-trip time in milliseconds; -1 while unknown.</summary>
    public int m_ping = -1;

    /// <summary>Seconds between two heartbeats.</summary>
    private readonly float m_heartBeatDurTime = GetOrDefault(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.GameClientHeatBeatDurTime), 5);

    /// <summary>Number of heartbeats without a reply after which the connection counts as lost.</summary>
    private readonly float m_heatBeatTimeoutMaxCount = GetOrDefault(ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.GameClientHeatBeatRetryCount), 2);

    private string m_clientIP = "";

    /// <summary>Number of replies in this run.</summary>
    private int m_answered;

    private float m_lastHbTime;
    private int m_heatBeatTimeoutNum;

    public void Reset()
    {
        m_lastHbTime = 0;
        m_heatBeatTimeoutNum = 0;
        m_ping = -1;
    }

    /// <summary>Called for every received package, since each proves that the connection works.</summary>
    public void OnAlive() => m_heatBeatTimeoutNum = 0;

    /// <summary>Sends a heartbeat when one is due.</summary>
    /// <returns>False when too many heartbeats in a row got no reply.</returns>
    public bool Update()
    {
        if (GameTime.unscaledTime > m_lastHbTime + m_heartBeatDurTime)
        {
            m_lastHbTime = GameTime.unscaledTime;
            var reqPkg = ProtoUtil.BuildCSMsg(Command<CSHeatBeatReq>.Id);
            reqPkg.Body.HeatBeatReq.HeatEchoTime = m_lastHbTime;
            client.SendCSMsg(reqPkg, Command<CSHeatBeatRes>.Id, HandleHeatBeatRes, needShowWaitUI: false);
        }

        return m_heatBeatTimeoutNum < m_heatBeatTimeoutMaxCount;
    }

    private static float GetOrDefault(float param, float usual) => param > 0 ? param : usual;

    private void HandleHeatBeatRes(CSMsgResult result, CSPkg? pkg)
    {
        if (result == CSMsgResult.MsgTimeOut)
            DLogger.Warning("heat beat timeout: {0}", ++m_heatBeatTimeoutNum);

        if (result != CSMsgResult.NoError)
            return;

        CorrectServerClock(pkg!.Head.SvrTime);
        m_ping = (int)((GameTime.unscaledTime - pkg.Body.HeatBeatRes.HeatEchoTime) * 1000);
        if (BaseConfigInfo.LocalAreaType == LocalAreaType.TW)
            ReportPing(pkg.Body.HeatBeatRes.ClientIp);
    }

    /// <summary>Corrects the game's server clock when it is behind, because it stands still while the machine sleeps.</summary>
    private static void CorrectServerClock(uint serverTime)
    {
        const int toleranceSeconds = 2;
        if (serverTime > TimeUtil.GetServerSeconds() + toleranceSeconds)
            TimeUtil.SetServerTime(serverTime, TimeUtil.ServerTimeGreenwich);
    }

    /// <summary>Logs the client's address and ping with the fourth reply, once per run.</summary>
    private void ReportPing(string clientIp)
    {
        const int settled = 4;
        if (m_clientIP.Length == 0)
            DEventLogReport.SetClientIP(m_clientIP = clientIp);

        if (++m_answered != settled)
            return;

        DEventLogReport.HeartBeat(new Dictionary<string, string> { ["client_ip"] = clientIp, ["ping_time"] = $"{m_ping}", ["uin"] = $"{DEventLogReport.Uin}" });
    }
}
