namespace BattleCore;

/// <summary>A change of a player's experience in this battle.</summary>
public sealed record ExpParam(ulong roleId, int oldLv, int newLv, int oldExp, int newExp);
