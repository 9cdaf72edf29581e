namespace BattleCore;

/// <summary>Every fighter of a battle.</summary>
public abstract class ActorEntity(BattleContext context)
{
    public BattleContext Context { get; } = context;

    /// <summary>Unique in the battle, never 0.</summary>
    public uint ActorID { get; internal set; }

    public abstract ActorEntityType ActorType { get; }
}
