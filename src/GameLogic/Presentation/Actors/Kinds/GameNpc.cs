namespace Q9Game;

/// <summary>A helper that a player called or built.</summary>
public sealed class GameNpc : GameActor
{
    public override ActorType GetActorType() => ActorType.eNpc;
}
