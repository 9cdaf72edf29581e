namespace Q9Game;

/// <summary>A companion beast.</summary>
public sealed class GamePet : GameActor
{
    public override ActorType GetActorType() => ActorType.ePet;
}
