namespace ResDef;

[Record]
public partial class WorldBossRandLibConfig
{
    public int LibID;
    public int StageID; // nothing reads it
    public int Prob; // probability that the boss is drawn; nothing reads it
    public int MonsterID, LevelID;
    [Text(128)] public string BossName;
    public int ModelID;
    [Text(128)] public string BgName;
}

[Record]
public partial class WorldBossRankBootyConfig { public int RankMin, RankMax, BootyID; }

[Record]
public partial class WorldBossStageBootyConfig
{
    public int Stage, BootyID;
    public int LastAttackBootyID; // nothing reads it
}
