/*
 * Turns the entity's buff state events into one actor event per real change of invisibility. The
 * handler asks the state manager for the present value, and SetInvisible compares it with the last
 * one sent, so repeated notices raise nothing.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Raises an event for the actor's components when he becomes invisible or visible again.</summary>
public sealed class BuffStateVisualCmpt : ActorCmpt
{
    private bool m_isInvisible;

    protected override void Awake() => AddEntityEventListener(EntityVisualEvent.ACTOR_BUFF_STATE_CHANGE, OnBuffStateChanged);

    /// <summary>
    /// Announces an actor who is still invisible as visible again, so that listeners don't keep him
    /// hidden.
    /// </summary>
    protected override void OnDestroy() => SetInvisible(false);

    private void OnBuffStateChanged(EntityVisualEvent eventId)
    {
        if (m_actor.BindEntity is not { } entity)
            return;

        if (entity.EventParam.GetCurrentParam(eventId) is not EntityBuffStateChangeParam { buffStateId: var state })
        {
            DLogger.EditorFatal("invalid event param: {0}", eventId);
        }
        else if (state == (int)BuffStateID.BUFF_STATE_INVISIBLE)
        {
            // Without a buff manager the state counts as inactive.
            var isActive = entity.BuffMgr?.StateMgr.GetStateParamFromVisual(state, out _) ?? false;
            SetInvisible(isActive);
        }
    }

    private void SetInvisible(bool isInvisible)
    {
        if (m_isInvisible == isInvisible)
            return;

        m_isInvisible = isInvisible;
        ActorEventHelper.SendEnterBuffInvisible(m_actor, isInvisible);
    }
}
