/*
 * Mirrors the state of the bound entity in the actor's looks. Each change event makes it read the
 * state afresh, let the old visual undo its work and start the new one. A state without a visual
 * has a null slot and shows nothing.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Shows the actor's state: moving, dead or appearing.</summary>
public sealed class ActorSMVisual : ActorCmpt
{
    private readonly ActorStateVisualBase?[] m_allStateVisual = new ActorStateVisualBase?[(int)ActorStateID.Count];
    private ActorStateVisualBase? m_currVisual;
    private ActorStateID m_currState;

    protected override void Awake()
    {
        m_allStateVisual[(int)ActorStateID.Move] = new ActorMoveStateVisual();
        m_allStateVisual[(int)ActorStateID.Die] = new ActorDieStateVisual();
        m_allStateVisual[(int)ActorStateID.Appear] = new ActorAppearStateVisual();
        // The entity may already be in a state whose change event came before the listener.
        UpdateCurrState();
        AddEntityEventListener(EntityVisualEvent.ACTOR_STATE_CHANGE, _ => UpdateCurrState());
    }

    protected override void OnDestroy()
    {
        m_currVisual?.OnLeave(m_actor);
        m_currVisual = null;
    }

    private void UpdateCurrState()
    {
        var state = m_actor.BindEntity?.CurrState ?? ActorStateID.NullStateID;
        if (state == m_currState)
            return;

        m_currState = state;
        m_currVisual?.OnLeave(m_actor);
        m_currVisual = m_allStateVisual[(int)state];
        m_currVisual?.OnEnter(m_actor);
    }
}
