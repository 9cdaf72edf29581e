using BattleCore;

namespace Q9Game;

/// <summary>Parameters that create the simulation, before its level starts.</summary>
public sealed record BattleParam(int randSeed, LevelLogicType levelType, byte skipFrameMode);
