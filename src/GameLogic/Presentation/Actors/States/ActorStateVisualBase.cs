namespace Q9Game;

/// <summary>Shows one state of an actor.</summary>
public abstract class ActorStateVisualBase
{
    public abstract void OnEnter(GameActor actor);

    public abstract void OnLeave(GameActor actor);
}

public sealed class ActorMoveStateVisual : ActorStateVisualBase
{
    public override void OnEnter(GameActor actor) => actor.Animator?.SetBool(AnimatorParamDefine.Moving, true);

    public override void OnLeave(GameActor actor) => actor.Animator?.SetBool(AnimatorParamDefine.Moving, false);
}

/// <summary>
/// Shows an actor's death. Players lie on the ground until they are revived, and riders then sit on their mounts again. All others dissolve.
/// </summary>
public sealed class ActorDieStateVisual : ActorStateVisualBase
{
    public override void OnEnter(GameActor actor) => Show(actor, true);

    public override void OnLeave(GameActor actor) => Show(actor, false);

    private static void Show(GameActor actor, bool isDead)
    {
        if (actor is not GamePlayer)
            Dissolve(actor, isDead);

        if (actor.Animator is not { } animator)
            return;

        animator.SetBool(AnimatorParamDefine.Death, isDead);
        if (actor is not GamePlayer || !actor.Display.DisplayInfo.IsBattleMount())
            return;

        animator.SetLayerWeight(ActorAnimLayer.MountLayer, isDead ? 0 : 1);
        animator.SetLayerWeight(ActorAnimLayer.HorseLayer, isDead ? 0 : 1);
        animator.SetBool(AnimatorParamDefine.Mount, !isDead);
    }

    private static void Dissolve(GameActor actor, bool isDead)
    {
        actor.Animator?.SetBool(AnimatorParamDefine.Dissolve, isDead);
        actor.Display.GetModel(ModelType.ActorShadowModelType)?.Show(!isDead);
    }
}

/// <summary>Plays the entrance, which each type of actor implements itself.</summary>
public sealed class ActorAppearStateVisual : ActorStateVisualBase
{
    public override void OnEnter(GameActor actor) => actor.EnterAppearState();

    public override void OnLeave(GameActor actor)
    {
        actor.Animator?.SetBool(AnimatorParamDefine.Appear, false);
        actor.LeaveAppearState();
    }
}
