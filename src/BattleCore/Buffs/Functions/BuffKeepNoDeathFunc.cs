using ZorGame;

namespace BattleCore;

/// <summary>Prevents death and reduces the owner's no-death count, once no <see cref="BuffFuncAddNoDieNumAndEffectID"/> prevents it any more.</summary>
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
