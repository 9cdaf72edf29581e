/*
 * Declares the mount's events: senders call them through GameEvent.Get, listeners use the ids in
 * IHorseLogic_Event.
 */
namespace Q9Game;

/// <summary>Changes of the player's mount.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IHorseLogic
{
    void OnHorseDataChange();

    void OnHorseRideStateChange();

    void OnHorseSkillDataChange();

    void OnSkillCompoundResult(bool bSuccess, uint itemId);
}
