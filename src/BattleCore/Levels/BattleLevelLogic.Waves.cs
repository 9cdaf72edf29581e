namespace BattleCore;

/// <summary>What the waves ask of the level, and what it tells of them.</summary>
public abstract partial class BattleLevelLogic
{
    /// <summary>The first wave of a run that may start later than others.</summary>
    protected int m_curWave;

    /// <summary>Asked when a wave that waits for the level has ended its time.</summary>
    public virtual bool CheckIsCompeletedTimeOverEvent() => false;

    /// <summary>Asked by the same wave in every frame until the answer is true.</summary>
    public virtual bool OnDoTimeOverEvent() => false;

    /// <summary>Asked after every wave that ends; true wins the battle.</summary>
    public virtual bool IsMaxPlayWave(int waveCnt) => false;

    public virtual bool IsMultiPlayer() => false;

    public virtual int GetCurWave() => 0;

    public virtual int GetCurLevelPlayWaveCount() => 0;

    /// <summary>Seconds on the clock of the waves.</summary>
    public virtual FP GetRefreshMonsterTime() => FP.Zero;

    /// <summary>When the last wave starts on that clock.</summary>
    public virtual FP GetMaxRefreshMonsterTime() => FP.Zero;

    public virtual void JumpWave(int index)
    {
    }

    /// <summary>
    /// The player is ready: the fight begins, or begins again from the first wave. On the immortal path it closes the shops, at the god tree it ends
    /// a time of rest.
    /// </summary>
    public virtual void StartPlaySpecialLevel(bool isReset)
    {
    }
}
