using ZorGame;

namespace BattleCore;

/// <summary>The state in which an actor casts a skill. A cast that doesn't end is aborted after a timeout.</summary>
public sealed class ActorSkillState : SMBaseState
{
    /// <summary>Timeout in seconds.</summary>
    private static readonly FP s_timePass = 10;

    /// <summary>Seconds since the cast began.</summary>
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

    /// <summary>Aborts the cast after the timeout. Each update counts as one frame, even if the actor is updated less often.</summary>
    public override void OnUpdate(object? data)
    {
        timeUpdate += Context.deltaTime;
        if (timeUpdate <= s_timePass)
            return;

        BLogger.EditorWarning("skill state timeout ,maybe bug now....");
        OnReason(ActorStateEvent.Actor_Finish_Cast, null);
    }
}
