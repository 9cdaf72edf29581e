namespace Q9Game;

/// <summary>Drives the animators of an actor's figure as one.</summary>
public class ActorAnimator : ActorCmpt
{
}
