namespace BattleCore;

public enum ActorEntityType
{
    eActorNone,
    eGamePlayer,
    eMonster,
    ePet,
    eNpc,
    eShenJi,
    eMenKe,
    EscortCar,
    eMaxType,
}
