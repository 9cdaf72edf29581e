namespace Q9Game;

/// <summary>Placeholder for the effect of a shadow player, which loads nothing itself.</summary>
public sealed class ActorShadowPlayerModel : ActorModelInterface;
