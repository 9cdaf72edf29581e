using ResDef;
using WaveEventFuncType = BattleCore.WaveEventFuncType;

namespace ContentBuilder;

/// <summary>
/// Checks waves that start once a share of another wave's monsters is dead. Both must have the same TriggerTime: otherwise the wave never
/// starts, and the battle can't be won.
/// </summary>
internal static class WatchedWaves
{
    public static void Check(Build build, IReadOnlyList<Table> tables)
    {
        var waves = tables.SelectMany(static table => table.Records.OfType<LevelWaveConfig>()).ToLookup(static wave => (wave.LevelID, wave.WaveID));
        foreach (var table in tables)
        {
            foreach (var (row, wave) in table.Rows.Zip(table.Records.OfType<LevelWaveConfig>()))
            {
                if (wave.TriggerType != (byte)WaveEventFuncType.WAVE_MONSTER_COUNT_PERCENT) continue;
                var watched = waves[(wave.LevelID, (uint)wave.TriggerParams[0])].FirstOrDefault();
                if (watched is null) build.Report(row.File, row.Line, $"level {wave.LevelID} has no wave {wave.TriggerParams[0]} to wait for");
                else if (watched.TriggerTime is var time && time != wave.TriggerTime)
                    build.Report(row.File, row.Line, $"TriggerTime is {wave.TriggerTime}, and {time} in wave {watched.WaveID}, which it waits for");
            }
        }
    }
}
