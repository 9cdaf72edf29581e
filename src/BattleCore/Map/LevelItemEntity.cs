namespace BattleCore;

/// <summary>Something that stands on the map.</summary>
public abstract class LevelItemEntity(BattleContext context) : Entity(context);
