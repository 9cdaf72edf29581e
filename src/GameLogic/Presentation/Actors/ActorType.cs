namespace Q9Game;

/// <summary>Types of actors in the view.</summary>
public enum ActorType
{
    eActorNone,
    eUIActor, // a hero that stands in a window
    eGamePlayer,
    eMonster,
    ePet,
    eShadowPlayer, // unused
    eSummonPet, // unused
    eUIMonster, // a monster that stands in a window
    eNpc,
    eShenJi,
    eMenKe,
    eEscortCar,
    eMaxType,
}
