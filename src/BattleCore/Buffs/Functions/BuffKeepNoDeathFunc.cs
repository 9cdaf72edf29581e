using ZorGame;

namespace BattleCore;

/// <summary>Uses up the owner's no-death count, unless his invincible deaths help him anyway.</summary>
public sealed class BuffKeepNoDeathFunc : BuffNoDeathFunc
{
    protected override bool CanHold() => m_owner.ActorData is { InvincibleDeathNum: < 1, NoDeathCount: > 0 };

    protected override void OnHeld(DamageRuntimeOption option)
    {
        m_owner.ActorData.NoDeathCount--;
        m_buffItem.TriggerEffect();
        BLogger.Info("no death block: {0}, left count:{1}", option.m_noDeathBlock, m_owner.ActorData.NoDeathCount);
    }
}
