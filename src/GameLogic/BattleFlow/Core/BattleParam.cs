using BattleCore;

namespace Q9Game;

/// <summary>What the simulation is made with, before its level starts.</summary>
public sealed record BattleParam(int randSeed, LevelLogicType levelType, byte skipFrameMode);
