namespace BattleCore;

/// <summary>Makes the views of a battle's entities with the host's functions.</summary>
public sealed class EntityVisualFactory;
