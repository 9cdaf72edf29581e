namespace Q9Game;

/// <summary>The draw by fireworks.</summary>
public sealed class FireworksDataMgr : BaseLogicSys<FireworksDataMgr>;
