namespace net;

[Message(5505)]
public partial class CSNotifyWorldBossActTime
{
    public int OpenTime, EndTime; // server seconds
}

public enum WorldBossStatus
{
    WORLD_BOSS_STATUS_INIT = 0,
    WORLD_BOSS_STATUS_PREPARE = 1,
    WORLD_BOSS_STATUS_START = 2,
    WORLD_BOSS_STATUS_END = 3,
    WORLD_BOSS_STATUS_FIN = 4,
}
