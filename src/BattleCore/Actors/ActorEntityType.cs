namespace BattleCore;

public enum ActorEntityType
{
    eActorNone,
    eGamePlayer,
    eMonster,
    ePet,

    /// <summary>A bystander. No level creates one.</summary>
    eNpc,
    eShenJi,
    eMenKe,
    EscortCar,
    eMaxType,
}
