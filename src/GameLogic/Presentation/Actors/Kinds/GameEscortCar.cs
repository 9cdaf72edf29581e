namespace Q9Game;

/// <summary>The car that players escort.</summary>
public sealed class GameEscortCar : GameActor
{
    public override ActorType GetActorType() => ActorType.eEscortCar;
}
