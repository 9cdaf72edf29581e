/*
 * Sends through the actor's Event dispatcher, fixing for each event the id and the argument type,
 * which decides the delegate type a listener must have registered.
 */
namespace Q9Game;

/// <summary>Raises events between an actor's components, with the arguments that their listeners expect.</summary>
public static class ActorEventHelper
{
    public static void SendAnimImpactEnd(GameActor actor) => actor.Event.SendEvent((int)ActorEventType.AnimImpactEnd);

    public static void SendAnimRun(GameActor actor) => actor.Event.SendEvent((int)ActorEventType.AnimRun);

    public static void SendModelDestroy(GameActor actor, ModelType modelType) => actor.Event.SendEvent((int)ActorEventType.ModelDestroy, modelType);

    public static void SendModelCreated(GameActor actor, ModelType modelType) => actor.Event.SendEvent((int)ActorEventType.ModelCreated, modelType);

    public static void SendModelShow(GameActor actor, ModelType modelType) => actor.Event.SendEvent((int)ActorEventType.ModelShow, modelType);

    /// <summary>
    /// HpBar listens with an Action&lt;bool&gt;: true hides its bar unless m_alwaysVisible is set.
    /// </summary>
    public static void SendEnterBuffInvisible(GameActor actor, bool enter) => actor.Event.SendEvent((int)ActorEventType.BuffImpactInvsible, enter);

    /// <summary>
    /// T comes from the parameter's declared type, so null is sent as an argument too, and
    /// listeners must handle it.
    /// </summary>
    public static void SendBuffRimEffect(GameActor actor, BuffVisualHighLightData? data) =>
        actor.Event.SendEvent((int)ActorEventType.BuffImpactRimEffect, data);
}
