namespace BattleCore;

/// <summary>A temporary modifier for the whole battle.</summary>
public sealed class ContextAttrData(BattleContextAttrType type, FP val, FP durTime, FP now)
{
    public readonly BattleContextAttrType m_type = type;
    public readonly FP m_val = val;

    /// <summary>Battle time at which it ends; 0: never.</summary>
    public readonly FP m_expireTime = durTime > FP.Zero ? now + durTime : FP.Zero;
    public readonly FP CreateTime = now; // battle time; nothing reads it

    public bool IsExpired(FP now) => m_expireTime > FP.Zero && m_expireTime <= now;
}
