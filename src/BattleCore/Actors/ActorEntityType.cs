namespace BattleCore;

public enum ActorEntityType
{
    eActorNone = 0,
    eGamePlayer = 1,
    eMonster = 2,
    ePet = 3,
    eNpc = 4,
    eShenJi = 5,
    eMenKe = 6,
    EscortCar = 7,
}
