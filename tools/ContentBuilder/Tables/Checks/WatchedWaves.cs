using BattleCore;
using LevelWaveConfig = ResDef.LevelWaveConfig;

namespace ContentBuilder;

/// <summary>
/// Checks waves that start once a share of another wave's monsters is dead. Both must have the same TriggerTime: otherwise the wave never
/// starts, and the battle can't be won. And no wave between them may hold up the later one, which would come too late.
/// </summary>
internal static class WatchedWaves
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var levels = tables.SelectMany(static table => table.Records.OfType<LevelWaveConfig>()).ToLookup(static wave => wave.LevelID);
        foreach (var table in tables)
        {
            foreach (var (row, wave) in table.Rows.Zip(table.Records.OfType<LevelWaveConfig>()))
            {
                if (wave.TriggerType != (byte)WaveEventFuncType.WAVE_MONSTER_COUNT_PERCENT)
                    continue;

                var waves = levels[wave.LevelID].ToList();
                var watched = waves.Find(other => other.WaveID == wave.TriggerParams[0]);
                if (watched is null)
                    build.Report(row.File, row.Line, $"level {wave.LevelID} has no wave {wave.TriggerParams[0]} to wait for");
                else if (watched.TriggerTime is var time && time != wave.TriggerTime)
                    build.Report(row.File, row.Line, $"TriggerTime is {wave.TriggerTime}, and {time} in wave {watched.WaveID}, which it waits for");
                else if (waves.Take(waves.IndexOf(wave)).Skip(waves.IndexOf(watched)).FirstOrDefault(HoldsUp) is { } hold)
                    build.Report(row.File, row.Line, $"wave {hold.WaveID} holds this one up until its monsters are dead");
            }
        }
    }

    private static bool HoldsUp(LevelWaveConfig wave) => (WaveEndType)wave.EndType is WaveEndType.KillAll or WaveEndType.KillOne or WaveEndType.LevelEvent;
}
