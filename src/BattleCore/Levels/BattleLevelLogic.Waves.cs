namespace BattleCore;

/// <summary>Called by the monster waves.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The first wave to play, for modes that can start later.</summary>
    protected int m_curWave;

    /// <summary>Whether the level's event after a wave is over, which ends a wave of the type LevelEvent.</summary>
    public virtual bool CheckIsCompeletedTimeOverEvent() => false;

    /// <summary>Starts the level's event after such a wave. Called in every frame until it returns true.</summary>
    public virtual bool OnDoTimeOverEvent() => false;

    /// <summary>Called after every wave. True ends the battle as won.</summary>
    public virtual bool IsMaxPlayWave(int waveCnt) => false;

    public virtual bool IsMultiPlayer() => false;

    /// <summary>Number of the current wave, from 1; 0 in modes that don't count them.</summary>
    public virtual int GetCurWave() => 0;

    /// <summary>Number of waves that have ended in this battle; 0 in modes that don't count them.</summary>
    public virtual int GetCurLevelPlayWaveCount() => 0;

    /// <summary>Seconds on the wave clock.</summary>
    public virtual FP GetRefreshMonsterTime() => FP.Zero;

    /// <summary>Start time of the last wave on the wave clock.</summary>
    public virtual FP GetMaxRefreshMonsterTime() => FP.Zero;

    /// <summary>Continues with another wave, by its index from 0.</summary>
    public virtual void JumpWave(int index)
    {
    }

    /// <summary>
    /// Called when the player is ready: starts the fight, or restarts it with the first wave. In the XianDao mode it closes the
    /// shops, in the god tree mode it ends a rest wave.
    /// </summary>
    public virtual void StartPlaySpecialLevel(bool isReset)
    {
    }
}
