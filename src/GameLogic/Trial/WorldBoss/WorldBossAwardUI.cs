using net;

namespace Q9Game;

/// <summary>What the ranks of damage earn, and each boss that is felled.</summary>
public sealed class WorldBossAwardUI() : ModeAwardUI(CSRankIDCommonList.RANKID_WORLD_BOSS)
{
    protected override IEnumerable<ModeAward> RankAwards => WorldBossCfgMgr.Instance.WorldBossRankList.Select(static row => ModeAward.OfRanks(row.RankMin, row.RankMax, row.BootyID));

    protected override IEnumerable<ModeAward> LevelAwards => WorldBossCfgMgr.Instance.WorldBossStageBootyList
        .Select(static row => new ModeAward($"LV{row.Stage}", row.BootyID) { IsMarked = row.Stage == LastFelled });

    private static int LastFelled => BattleSys.Instance.CurWorldBossStage - (BattleSys.Instance.IsKillAllBoss() ? 0 : 1);
}
