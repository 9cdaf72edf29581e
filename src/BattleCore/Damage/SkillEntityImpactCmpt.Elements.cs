/*
 * Spreads a hit's toughness damage over the elements it triggered. ProcessDamage calls it before
 * taking the hit's HP, so a break's skill or buff may change or end the actor's life first.
 * Elements still recovering are skipped.
 */
namespace BattleCore;

/// <summary>Elemental hits reduce the actor's toughness. At 0 the element breaks, which triggers a skill or a buff.</summary>
public sealed partial class SkillEntityImpactCmpt
{
    private void ProcessElementDamage(DamageInfo damage, ActorEntity? caster)
    {
        if (damage.m_toughnessDamage < 1)
            return;

        foreach (var type in damage.m_triggerElements)
        {
            // Both elements of a fire and wood hit lose the full amount, not a share of it.
            if (OwnActor.ActorData.GetElementToughness(type) is { } toughness && !IsRecovering(toughness))
                ProcessSigleElementDamage(damage.m_toughnessDamage, toughness, caster);
        }
    }

    /// <summary>
    /// A break time of 0 means no break yet. After a break at 10 with 5 seconds of recovery, hits
    /// count again from 15.
    /// </summary>
    private bool IsRecovering(ElementToughness toughness) =>
        toughness.LastBreakTime > FP.Zero
        && Context.time - toughness.LastBreakTime < OwnActor.ActorData.GetElementRecoverTime(toughness.EleType);

    private void ProcessSigleElementDamage(int damage, ElementToughness toughness, ActorEntity? caster)
    {
        var left = toughness.Toughness;
        var count = toughness.ToughnessCount;
        // With 30 of 100 left, 3 bars and 150 damage, 80 remain in the last bar.
        if (LifeBars.TrySubtract(ref left, ref count, toughness.MaxToughness, damage))
        {
            toughness.Toughness = left;
            toughness.ToughnessCount = count;
            return;
        }

        // Set before the effect starts, so that a hit it causes at once finds the element
        // recovering.
        toughness.LastBreakTime = Context.time;
        toughness.ReCal();
        if (GetBreakEffect(toughness.EleType) is { } effect)
            TriggerElementBreak(effect, caster);
    }

    private static ElementBreakEntry? GetBreakEffect(ElementType type)
    {
        var config = AttrDataConfigMgr.Instance.ElementBreak;
        return type switch
        {
            ElementType.ELE_METAL => config?.Metal,
            ElementType.ELE_WOOD => config?.Wood,
            ElementType.ELE_WATER => config?.Water,
            ElementType.ELE_FIRE => config?.Fire,
            _ => null,
        };
    }

    private void TriggerElementBreak(ElementBreakEntry effect, ActorEntity? caster)
    {
        // With tag 1 the attacker casts the skill and gets the buff, otherwise the victim.
        var actor = effect.tag == 1 ? caster : OwnActor;
        // If the attacker is gone, a tag 1 effect is dropped, but the break still counts.
        if (!ActorEntityHelper.Exists(actor))
            return;

        if (effect.skill > 0)
            actor.SkillCaster?.PlaySkill((uint)effect.skill);

        if (effect.buff >= 1)
            actor.BuffMgr?.AddBuff(effect.buff, actor);
    }
}
