using ZorGame;

namespace BattleCore;

/// <summary>An actor casts. A cast that never ends is given up after a while.</summary>
public sealed class ActorSkillState : SMBaseState
{
    /// <summary>Seconds after which a cast that never ended is given up.</summary>
    private static readonly FP timePass = 10;

    private FP timeUpdate;

    public override ActorStateID stateID => ActorStateID.Skill;

    public override ActorStateID GetOutputState(ActorStateEvent trans) => trans switch
    {
        ActorStateEvent.Actor_Move => ActorStateID.Move,
        ActorStateEvent.Actor_Finish_Cast => ActorStateID.Idle,
        ActorStateEvent.Actor_Enter_Stun => ActorStateID.Stun,
        ActorStateEvent.Actor_Die => ActorStateID.Die,
        _ => ActorStateID.NullStateID,
    };

    public override void OnEnter(object? data) => timeUpdate = FP.Zero;

    public override void OnLeave()
    {
        timeUpdate = FP.Zero;
        OwnActor.VisualRuntime.SkillAnimIndex = 0;
        OwnActor.SkillCaster?.StopSkill();
    }

    public override void OnReason(ActorStateEvent transID, object? data)
    {
        if (transID == ActorStateEvent.Actor_Move && OwnActor.SkillCaster?.CurrSkillConfig is { DisableMove: not 0 })
            return;
        base.OnReason(transID, data);
    }

    /// <summary>Counts one frame an update, however long the actor's own step is.</summary>
    public override void OnUpdate(object? data)
    {
        timeUpdate += Context.deltaTime;
        if (timeUpdate <= timePass)
            return;
        BLogger.EditorWarning("skill state timeout ,maybe bug now....");
        OnReason(ActorStateEvent.Actor_Finish_Cast, null);
    }
}
