namespace BattleCore;

public enum ActorEntityType
{
    eActorNone,
    eGamePlayer,
    eMonster,
    ePet,

    /// <summary>A bystander. No level creates one.</summary>
    eNpc,
    /// <summary>A war machine that a player has built.</summary>
    eShenJi,
    /// <summary>A retainer that a player has summoned.</summary>
    eMenKe,
    EscortCar,
    eMaxType,
}
