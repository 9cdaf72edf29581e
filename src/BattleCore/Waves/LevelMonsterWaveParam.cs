namespace BattleCore;

/// <summary>Tells the view that a wave begins.</summary>
public sealed class LevelMonsterWaveParam
{
    public uint curLevel;
    public int curWave; // from 1
    public int waveCount;
    public FP refreshTime; // on the wave clock
    public uint waveType, waveID;
}
