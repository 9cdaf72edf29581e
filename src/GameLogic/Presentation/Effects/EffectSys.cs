namespace Q9Game;

/// <summary>Effects of battles and of the world.</summary>
public sealed class EffectSys : BaseLogicSys<EffectSys>;
