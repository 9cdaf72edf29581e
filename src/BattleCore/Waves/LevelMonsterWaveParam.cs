namespace BattleCore;

/// <summary>Parameter of the event that notifies the view of a new wave.</summary>
public sealed class LevelMonsterWaveParam
{
    public uint curLevel;
    public int curWave; // from 1
    public int waveCount;
    public FP refreshTime; // on the wave clock
    public uint waveType, waveID;
}
