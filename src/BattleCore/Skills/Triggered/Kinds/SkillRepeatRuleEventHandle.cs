/*
 * Turns one skill event into another, in two ways. For RuleHitRandomTriggerHit it rolls a chance
 * and raises a new shoot event with another shoot ID through m_repeatMgr; the other rules are run
 * by m_comm. Both ways respect the GCD: it is checked before anything happens and recorded only
 * after something was triggered.
 */
namespace BattleCore;

/// <summary>Raises further events when an event occurs, for the triggered elements of the same skill.</summary>
public sealed class SkillRepeatRuleEventHandle(SkillElemRuleEvent elemData) : SkillTemplateRepeatHandle<SkillElemRuleEvent>(elemData)
{
    private readonly SkillRuleEventHandleComm m_comm = new();

    /// <summary>
    /// A rule that listens to the same shoot ID it raises would trigger itself again and again.
    /// Only this combination gives an error message; other settings return null.
    /// </summary>
    public override string? CheckElementConfig(out string? errField)
    {
        errField = null;
        var param = GetRepeatTriggleParam();
        return GetTriggerType() == SkillElemTriggerType.TriggerTypeRepeat
            && param.m_eventType is SkillRepeatTriggleEvent.ShootEvent or SkillRepeatTriggleEvent.KillTarget
            && ElemData.m_eventType == SkillRuleEventType.RuleHitRandomTriggerHit
            && ElemData.m_hitRandomTriggerHit.m_shootId == param.m_shootId
                ? $"TriggerShootId is same as generate shootId, SKillID[{m_skillId}]"
                : null;
    }

    /// <summary>
    /// m_comm needs the context and the skill ID before the first Trigger call.
    /// </summary>
    public override void OnInit() => m_comm.Init(Context, m_skillId);

    public override void OnShootTarget(ActorEntity caster, SkillTriggleShootData shootData)
    {
        if (ActorEntityHelper.IsDied(caster) || IsInGCD())
            return;

        // The other rules choose their own targets, so the hit actors aren't passed on.
        if (ElemData.m_eventType != SkillRuleEventType.RuleHitRandomTriggerHit)
        {
            TriggerPick(caster);
            return;
        }

        if (!RollTrigger(out var again))
            return;

        // The new event hits the same actors as the old one; only the shoot ID differs.
        again.m_listTarget.AddRange(shootData.m_listTarget);
        TriggerAgain(again);
    }

    public override void OnKillTarget(ActorEntity caster, ActorEntity target)
    {
        if (ActorEntityHelper.IsDied(caster) || IsInGCD() || !Context.shootUtil.CanTriggerKillTarget(GetRepeatTriggleParam(), target))
            return;

        if (ElemData.m_eventType != SkillRuleEventType.RuleHitRandomTriggerHit)
        {
            TriggerPick(caster);
            return;
        }

        if (!RollTrigger(out var again))
            return;

        var inDir = MoveUtil.Flat(target.Position - caster.Position);
        // The kill has no hit direction, so it is taken from the caster to the target. If both
        // stand almost at the same place, the vector is too short to give one and a fixed
        // direction is used. Both damage ratios are one.
        again.AddTarget(target, isMiss: false, isDead: false, inDir.sqrMagnitude > FP.EN5 ? inDir : TSVector.forward, FP.One, FP.One);
        TriggerAgain(again);
    }

    public override void OnPlaySkill(ActorEntity caster, SkillPlayData playData)
    {
        if (!ActorEntityHelper.IsDied(caster))
            Trigger(caster, playData);
    }

    public override void OnTranslateFinish(ActorEntity caster, int transId)
    {
        if (!ActorEntityHelper.IsDied(caster))
            Trigger(caster, null);
    }

    /// <summary>
    /// Unlike the other events, this one and OnKilled don't ask whether the owner has died, so a
    /// rule can still run on its death.
    /// </summary>
    public override void OnHitted(ActorEntity owner) => Trigger(owner, null);

    public override void OnKilled(ActorEntity owner) => Trigger(owner, null);

    /// <summary>Runs the rules that don't need a target.</summary>
    private void TriggerPick(ActorEntity caster)
    {
        if (ElemData.m_eventType is SkillRuleEventType.RuleSelectRandomEnemy or SkillRuleEventType.RuleSelfTrigger)
            Trigger(caster, null);
    }

    private void Trigger(ActorEntity caster, SkillPlayData? playData)
    {
        // Some callers haven't checked the GCD, so it is checked here for all of them. A rule that
        // did nothing returns false and doesn't start it.
        if (!IsInGCD() && m_comm.Trigger(caster, playData, ElemData))
            m_ownPlayData?.RecordGCD();
    }

    /// <summary>Decides at random whether to trigger again. Creates a new object for each event, because its receivers can call this method again.</summary>
    private bool RollTrigger(out SkillTriggleShootData again)
    {
        again = new SkillTriggleShootData { m_shootId = ElemData.m_hitRandomTriggerHit.m_shootId };
        // m_random is a chance from 0 to 1: with 0.3, a roll of 0.25 triggers and one of 0.4
        // doesn't.
        return Context.random.Next01() <= ElemData.m_hitRandomTriggerHit.m_random;
    }

    private void TriggerAgain(SkillTriggleShootData again)
    {
        m_repeatMgr.TriggerShootEvent(m_skillId, again);
        m_ownPlayData?.RecordGCD();
    }
}
