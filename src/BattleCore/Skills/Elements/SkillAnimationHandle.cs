/*
 * Turns an animation element into a value of SkillAnimIndex on the caster's visual state. OnInit
 * works out the start and stop triggers, which the two getters return in place of the element's
 * own. OnStart writes the index and remembers it, and OnStop resets it to 0 only while it is still
 * the remembered one. Show is static, so an animation can also be shown without a handle.
 */
namespace BattleCore;

/// <summary>Plays an animation on the caster's model.</summary>
public sealed class SkillAnimationHandle(SkillElemAnimation elemData) : SkillTemplateHandle<SkillElemAnimation>(elemData)
{
    /// <summary>Animation index that stands for all prepare animations.</summary>
    private const int c_prepareIndex = 100;

    private readonly SkillTriggleParam m_startTriggleParam = new();
    private readonly SkillTriggleParam m_stopTriggerParam = new();
    private int m_animIndex;

    public override SkillTriggleParam GetStartTriggleParam() => m_startTriggleParam;

    public override SkillTriggleParam GetStopTriggleParam() => m_stopTriggerParam;

    public override void OnInit()
    {
        // Animations of other skill types keep the initial start time, whatever start the element
        // asks for, but take over its stop trigger.
        m_startTriggleParam.m_eventType = SkillTriggleEvent.TimeEvent;
        if (ElemData.m_dispType != SkillDispType.SKILL_ACTIVE)
        {
            m_stopTriggerParam.Clone(ElemData.m_triggleStop);
            return;
        }

        var start = ElemData.m_triggleStart;
        // A start that is not a time counts as 0. The stop follows from the duration, not from the
        // element's stop trigger: a start at 0.5 with m_durTime 1.2 stops at 1.7.
        m_startTriggleParam.m_eventTime = start.m_eventType == SkillTriggleEvent.TimeEvent ? start.m_eventTime : FP.Zero;
        m_stopTriggerParam.m_eventType = SkillTriggleEvent.TimeEvent;
        m_stopTriggerParam.m_eventTime = m_startTriggleParam.m_eventTime + ElemData.m_animatorTime.m_durTime;

        // While this animation waits, the model shouldn't continue the previous one.
        if (!ElemData.m_isKeepLastAnimation && start.m_eventTime > FP.Zero)
            CasterActor.VisualRuntime.SkillAnimIndex = 0;
    }

    public override void OnStart(SkillPlayData playData, SkillTriggleEvent eventType) => m_animIndex = Show(CasterActor, ElemData) ?? m_animIndex;

    public override void OnStop()
    {
        // If another animation has replaced this one in the meantime, its index must survive.
        if (IsShown(ElemData) && CasterActor.VisualRuntime.SkillAnimIndex == m_animIndex)
            CasterActor.VisualRuntime.SkillAnimIndex = 0;
    }

    /// <summary>Plays the element's animation and returns its index; null when there is none.</summary>
    internal static int? Show(ActorEntity actor, SkillElemAnimation elemData)
    {
        if (!IsShown(elemData))
            return null;

        var index = elemData.m_prepareAnim ? c_prepareIndex : elemData.m_animatorId;
        actor.VisualRuntime.SkillAnimIndex = index;
        return index;
    }

    /// <summary>
    /// Show and OnStop share this test, so an element that was never shown doesn't reset the index
    /// either.
    /// </summary>
    private static bool IsShown(SkillElemAnimation elemData) =>
        elemData.m_dispType == SkillDispType.SKILL_ACTIVE && elemData.m_animatorTime.m_durTime > FP.Zero;
}
