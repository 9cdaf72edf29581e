/*
 * Turns the transformation events of a battle entity into changes of the actor's model and into UI
 * events. Awake registers the listeners; start and end read the type from the event's parameter,
 * and both are ignored unless CanChange holds.
 */
using BattleCore;

namespace Q9Game;

/// <summary>Replaces the model of a player while he is transformed.</summary>
public sealed class BianShenVisualCmpt : ActorCmpt
{
    private const uint c_showEffect = 1203; // id of a common effect

    private static IBianShenUI Events => GameEvent.Get<IBianShenUI>();

    /// <summary>Whether the model can be replaced: the player is in a battle and alive.</summary>
    private bool CanChange => BattleSys.Instance.IsInBattle() && m_actor.BindEntity is { IsDied: false };

    protected override void Awake()
    {
        AddEntityEventListener(
            EntityVisualEvent.ACTOR_BIANSHEN_START,
            eventId => StartTransformation((uint)m_actor.BindEntity!.EventParam.GetCurrentParam(eventId)!));
        AddEntityEventListener(
            EntityVisualEvent.ACTOR_BIANSHEN_END,
            eventId => EndTransformation((uint)m_actor.BindEntity!.EventParam.GetCurrentParam(eventId)!));
        AddEntityEventListener(EntityVisualEvent.ACTOR_BIANSHEN_LEFT_COUNT_CHANGE, _ => OnLeftCountChange());
    }

    private void StartTransformation(uint bianShenType)
    {
        // Type 0 stands for no transformation, so a start with 0 is handled as an end.
        if (bianShenType == 0)
        {
            EndTransformation(0);
            return;
        }

        if (!CanChange)
            return;

        m_actor.Display.BianShenVisualChg(BianShenConfigMgr.Instance.GetBianShenBaseConfig(bianShenType));
        EffectSys.Instance.CreateCommonEffect(c_showEffect, m_actor.Position, m_actor.Forward);
        Events.BianShenStart(bianShenType, m_actor.ActorID);
    }

    /// <summary>
    /// Rebuilds the normal look of the player. Outside a battle or after death neither the rebuild
    /// nor the UI event happens.
    /// </summary>
    private void EndTransformation(uint bianShenType)
    {
        if (!CanChange)
            return;

        ((GamePlayer)m_actor).RefreshDisplay();
        Events.BianShenEnd(bianShenType);
    }

    private void OnLeftCountChange()
    {
        // The count concerns the player's own UI, so changes of other players' entities are
        // dropped.
        if (m_actor.BindEntity == BattleSys.Instance.GetMainPlayerEntity())
            Events.BianShenLeftCountChange();
    }
}
