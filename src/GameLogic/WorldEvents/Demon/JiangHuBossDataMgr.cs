using System.Numerics;
using Engine;
using net;
using ResDef;

namespace Q9Game;

/// <summary>A follower of the boss on the map. The position is relative to the middle of the floor.</summary>
public sealed record JiangHuMonsterData(Vector2 pos, JiangHuBossMonsterConfig cfg);

/// <summary>Data of the demon's invasion: the progress of all players of the server against the boss of the world map, and the player's own battles.</summary>
public sealed class JiangHuBossDataMgr : DataCenterModule<JiangHuBossDataMgr>
{
    private CSNotifyJiangHuBossData? m_bossData;
    private CSNotifyJiangHuBossPlayerData? m_bossPlayerData;
    private List<JiangHuMonsterData> m_nowAllShowMonsterData = [];

    public static bool IsOpen => FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_BOSS)
        && ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_JIANGHU_BOSS);

    public static int DailyBossBattles => (int)Configs.GetFloatParam(JiangHuBossParamID.JiangHuBossOneDayBossBattleCnt);

    public int NextOpenTime { get; private set; }

    public JiangHuBossConfig? Boss => Configs.GetJiangHuBossCfg((uint)(m_bossData?.BossLevelID ?? 0));

    public JiangHuBossProgressConfig? Stage => m_bossData is null ? null : Configs.GetJiangHuBossMonsterProgressCfg(m_bossData.Progress);

    private static JiangHuBossConfigMgr Configs => JiangHuBossConfigMgr.Instance;

    private static IJiangHuUI Screens => GameEvent.Get<IJiangHuUI>();

    public CSNotifyJiangHuBossData? GetBossData() => m_bossData;

    public CSNotifyJiangHuBossPlayerData? GetBossPlayerData() => m_bossPlayerData;

    public List<JiangHuMonsterData> GetNowShowMonsterData() => m_nowAllShowMonsterData;

    public bool IsHaveRedPoint() => m_bossPlayerData?.TodayBattleBossCnt < DailyBossBattles;

    /// <summary>The progress of all players of the server, from 0 at the first stage to 1 at the last.</summary>
    public float GetProgressShare()
    {
        if (m_bossData is not { } data || Stage is not { } stage)
            return 0;

        var fought = data.BattleBossCnt - stage.DistrictBattleBossCnt;
        var needed = (long)data.NextProgressBattleBossCnt - stage.DistrictBattleBossCnt;
        var shareOfStage = needed > 0 ? (float)fought / needed : 0;
        var lastStage = Configs.GetJiangHuBossMonsterProgressCfg().Count - 1;
        return Math.Clamp((data.Progress + shareOfStage) / Math.Max(1, lastStage), 0, 1);
    }

    /// <summary>
    /// Stores the state that all players of the server share. The followers on the map are placed anew only after a refresh, or when their kinds or
    /// number change.
    /// </summary>
    public void OnNotifyJiangHuBossData(CSNotifyJiangHuBossData push)
    {
        CSJiangHuBossMonsterEntry[] alive = [.. push.MonsterTypeList.Where(static kind => kind.Count > 0)];
        // More would slow down the map, whatever the server sends.
        const int mostShown = 200;
        var count = (int)Math.Min(Math.Min((int)push.ShowMonsterCnt, mostShown), alive.Sum(static kind => (long)kind.Count));
        var isStale = m_bossData?.LastRefreshTime != push.LastRefreshTime
            || m_nowAllShowMonsterData.Count != count
            || m_nowAllShowMonsterData.Exists(IsGone);
        m_bossData = push;
        if (isStale)
            m_nowAllShowMonsterData = Stage is null ? [] : [.. PlaceFollowers(alive, (uint)push.MonsterLibID, count)];

        Screens.UpdateShowMonsterData();
        if (isStale)
            Screens.RefreshBossMonsterData();

        bool IsGone(JiangHuMonsterData shown) =>
            shown.cfg.MonsterLibID != push.MonsterLibID || !Array.Exists(alive, kind => kind.MonsterID == shown.cfg.MonsterID);
    }

    public void OnNotifyJiangHuBossPlayerData(CSNotifyJiangHuBossPlayerData push)
    {
        m_bossPlayerData = push;
        Screens.UpdateShowMonsterData();
    }

    public void OnNotifyJiangHuBossActTime(CSNotifyJiangHuBossActTime push)
    {
        NextOpenTime = push.OpenTime;
        Screens.RefreshBossMonsterData();
    }

    public override void OnRoleLogout()
    {
        m_bossData = null;
        m_bossPlayerData = null;
        m_nowAllShowMonsterData = [];
        NextOpenTime = 0;
    }

    /// <summary>
    /// Creates the followers on the map, each in a random cell of a grid, whose first cell stays free. Those without a cell stand in the middle of the floor.
    /// </summary>
    private static IEnumerable<JiangHuMonsterData> PlaceFollowers(CSJiangHuBossMonsterEntry[] alive, uint library, int count)
    {
        var area = Pair(JiangHuBossParamID.MonsterRefreshDistX, JiangHuBossParamID.MonsterRefreshDistY);
        var middle = Pair(JiangHuBossParamID.MonsterRefreshPosX, JiangHuBossParamID.MonsterRefreshPosY);
        var cell = Vector2.Max(Vector2.One, Pair(JiangHuBossParamID.MonsterIntervalX, JiangHuBossParamID.MonsterIntervalY));
        var shift = Pair(JiangHuBossParamID.MonsterOffestX, JiangHuBossParamID.MonsterOffestY);
        var columns = (int)(area.X / cell.X);
        var rows = (int)(area.Y / cell.Y);
        int[] free = [.. Enumerable.Range(1, Math.Max(0, (columns * rows) - 1)).Shuffle()];
        for (var i = 0; i < count; i++)
        {
            if (Configs.GetBossMonsterCfgs(library, alive[GameRandom.Instance.Next(alive.Length)].MonsterID) is not { } cfg)
                continue;

            var jitter = shift * ((new Vector2(GameRandom.Instance.NextSingle(), GameRandom.Instance.NextSingle()) * 2) - Vector2.One);
            if (i >= free.Length)
            {
                yield return new(default, cfg);
                continue;
            }

            var place = new Vector2(free[i] % columns, free[i] / columns);
            yield return new(middle - ((area + cell) / 2) + jitter + (cell * place), cfg);
        }

        static Vector2 Pair(JiangHuBossParamID x, JiangHuBossParamID y) => new(Configs.GetFloatParam(x), Configs.GetFloatParam(y));
    }
}
