namespace Q9Game;

/// <summary>The world map that players share.</summary>
public sealed class JiangHuSys : BaseLogicSys<JiangHuSys>;
