namespace BattleCore;

/// <summary>Creates the triggers of a level's waves.</summary>
public sealed class WaveFuncCtr(BattleLevelLogic logic, LevelMonsterMgr monsterMgr)
{
    public BattleContext Context => logic.Context;

    public LevelMonsterMgr m_ownerMgr { get; } = monsterMgr;

    public WaveFuncBase CreateWaveFunc(LevelWaveConfig cfg)
    {
        var func = (WaveEventFuncType)cfg.TriggerType switch
        {
            // The wave manager starts a wave of the second type only once the earlier ones are over.
            WaveEventFuncType.WAVE_TIME_TRIGGER or WaveEventFuncType.WAVE_TYPE_KILL_ALL_MONSTER_THISID => new WaveFuncByTime(),
            WaveEventFuncType.WAVE_MONSTER_COUNT_PERCENT => new WaveFuncByMonsterCount(),
            WaveEventFuncType.WAVE_MONSTER_HP_PERCENT => new WaveFuncByMonsterHP(),
            WaveEventFuncType.WAVE_MONSTER_PLAY_SKILL => new WaveFuncByMonsterPlaySkill(),
            WaveEventFuncType.WAVE_TYPE_OCCUPY_START => new WaveFuncByOccupyStart(),
            WaveEventFuncType.WAVE_TYPE_OCCUPY_END => new WaveFuncByOccupyEnd(),
            WaveEventFuncType.WAVE_TYPE_OCCUPY_ALLEND => new WaveFuncByOccupyAllEnd(),
            _ => new WaveFuncBase(),
        };
        func.OnCreate(this, cfg);
        return func;
    }
}
