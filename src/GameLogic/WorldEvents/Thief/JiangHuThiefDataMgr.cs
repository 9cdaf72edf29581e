/*
 * Keeps the thieves and prisoners of the server's latest push, and works out from them and the
 * config which rewards are ready and whether the prison is full. A push replaces both lists before
 * the event is raised, so listeners that read them back see the new state.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>The thieves on the world map, and those in the player's prison.</summary>
public sealed class JiangHuThiefDataMgr : DataCenterModule<JiangHuThiefDataMgr>
{
    private CSJiangHuPrisonEntry[] m_prisonList = [];

    public static int Cells => (int)JiangHuThiefConfigMgr.Instance.GetFloatParam(JiangHuThiefParam.JIANGHU_THIEF_PARAM_PRISON_NUM);

    public CSJiangHuThiefEntry[] ThiefList { get; private set; } = [];

    /// <summary>
    /// The last second counts: a start at 1000 with an idle time of 600 is ready from 1600 on.
    /// </summary>
    public static bool CheckIsCanGetReward(CSJiangHuPrisonEntry prisoner) =>
        JiangHuThiefConfigMgr.Instance.GetJiangHuThiefBaseCfgByID(prisoner.ThiefID) is { } cfg
        && TimeUtil.GetServerSeconds() >= prisoner.StartTime + cfg.IdleTime;

    public CSJiangHuPrisonEntry[] GetPrisonList() => m_prisonList;

    public bool CheckIsHasCanGet() => Array.Exists(m_prisonList, CheckIsCanGetReward);

    /// <summary>
    /// With 0 cells this is true even for an empty list.
    /// </summary>
    public bool CheckIsPrisonFull() => m_prisonList.Length >= Cells;

    public void UpdateThiefData(CSNotifyJiangHuThiefData push)
    {
        ThiefList = [.. push.ThiefList];
        m_prisonList = [.. push.PrisonList];
        GameEvent.Get<IJiangHuUI>().UpdateThiefData();
    }

    public override void OnRoleLogout()
    {
        ThiefList = [];
        m_prisonList = [];
    }
}
