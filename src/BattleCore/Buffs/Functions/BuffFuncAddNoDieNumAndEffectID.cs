/*
 * Raises the owner's invincible death counters to FuncParam[0] and prevents deaths while the count
 * is above zero. Preventing one only flags the damage option; the later drop in the count adds the
 * buffs found under FuncParam[1].
 */
namespace BattleCore;

/// <summary>Prevents a number of deaths ("invincible deaths"), and adds buffs whenever it has prevented one.</summary>
public sealed class BuffFuncAddNoDieNumAndEffectID : BuffNoDeathFunc
{
    protected override void OnCreate()
    {
        base.OnCreate();
        AddEventListener<int, int>(ActorEntityEventType.ActorInvincibleDeathChanged, OnCountChanged);
        OnStackChanged();
    }

    protected override void OnStackChanged()
    {
        var maxAddNum = (int)m_config.FuncParam[0];
        var data = m_owner.ActorData;
        // With a parameter of 3, a total of 1 raises both counters to 3. A total of 3 returns
        // here, so another stack at that level doesn't refill used deaths.
        if (data.TotalInvincibleDeathNum >= maxAddNum)
            return;

        data.TotalInvincibleDeathNum = maxAddNum;
        data.InvincibleDeathNum = maxAddNum;
    }

    protected override bool CanPreventDeath() => m_owner.ActorData.InvincibleDeathNum > 0;

    /// <summary>The count is reduced when the hit is applied.</summary>
    protected override void OnDeathPrevented(DamageRuntimeOption option) => option.m_useInvincibleDeathNum = true;

    private void OnCountChanged(int old, int count)
    {
        if (count >= old)
            return;

        foreach (var effect in SkillConfigMgr.Instance.GetSkillEffectFuncCfgs(m_config.FuncParam[1]) ?? [])
        {
            if (effect.BuffID != 0)
                AddBuff(effect.BuffID);
        }
    }
}
