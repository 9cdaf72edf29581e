namespace Q9Game;

/// <summary>Pictures that are animated frame by frame.</summary>
public sealed class FrameSpriteManager : BaseLogicSys<FrameSpriteManager>;
