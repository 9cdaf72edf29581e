namespace Q9Game;

/// <summary>The place of a double's effect, which has no figure of its own.</summary>
public sealed class ActorShadowPlayerModel : ActorModelInterface;
