using ZorGame;

namespace BattleCore;

/// <summary>
/// Prevents the owner's death as often as his no-death count says. The count of <see cref="BuffFuncAddNoDieNumAndEffectID"/> is used up first.
/// </summary>
public sealed class BuffKeepNoDeathFunc : BuffNoDeathFunc
{
    protected override bool CanPreventDeath() => m_owner.ActorData is { InvincibleDeathNum: < 1, NoDeathCount: > 0 };

    protected override void OnDeathPrevented(DamageRuntimeOption option)
    {
        m_owner.ActorData.NoDeathCount--;
        m_buffItem.TriggerEffect();
        BLogger.Info("no death block: {0}, left count:{1}", option.m_noDeathBlock, m_owner.ActorData.NoDeathCount);
    }
}
