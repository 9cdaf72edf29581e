namespace Q9Game;

/// <summary>The figures on the screen.</summary>
public sealed class ActorManager : BaseLogicSys<ActorManager>;
