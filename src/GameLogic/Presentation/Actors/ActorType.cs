namespace Q9Game;

/// <summary>Types of actors in the view.</summary>
public enum ActorType
{
    eActorNone,

    /// <summary>A hero that stands in a window.</summary>
    eUIActor,
    eGamePlayer,
    eMonster,
    ePet,
    eShadowPlayer,
    eSummonPet,

    /// <summary>A monster that stands in a window.</summary>
    eUIMonster,
    eNpc,
    eShenJi,
    eMenKe,
    eEscortCar,
    eMaxType,
}
