namespace BattleCore;

/// <summary>A timed drop of the running level.</summary>
public sealed class CollectItemWaveInfo(CollectItemWaveConfig cfg)
{
    public CollectItemWaveConfig Cfg { get; } = cfg;

    public bool HaveTrigger { get; set; }
}
