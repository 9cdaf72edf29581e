using net;

namespace Q9Game;

/// <summary>Rewards of the world boss: by rank in damage, and for each boss that is defeated.</summary>
public sealed class WorldBossAwardUI() : ModeAwardUI(CSRankIDCommonList.RANKID_WORLD_BOSS)
{
    protected override IEnumerable<RankPrize> Prizes =>
        WorldBossCfgMgr.Instance.WorldBossRankList.Select(static row => new RankPrize(row.RankMin, row.RankMax, row.BootyID));

    protected override IEnumerable<RankPrize> LevelPrizes => WorldBossCfgMgr.Instance.WorldBossStageBootyList
        .Select(static row => new RankPrize(First: 0, Last: 0, row.BootyID, UICommonCfg.GetLevelMark(row.Stage)) { IsMarked = row.Stage == LastFelled });

    private static int LastFelled => BattleSys.Instance.CurWorldBossStage - (BattleSys.Instance.IsKillAllBoss() ? 0 : 1);
}
