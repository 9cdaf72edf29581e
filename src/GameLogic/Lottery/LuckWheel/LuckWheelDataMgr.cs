namespace Q9Game;

/// <summary>The wheel of luck.</summary>
public sealed class LuckWheelDataMgr : BaseLogicSys<LuckWheelDataMgr>;
