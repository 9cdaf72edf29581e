/*
 * Events that HorseDataMgr raises after storing pushes, and HorseNetMsgMgr after combining books.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IHorseLogic
{
    void OnHorseDataChange();

    void OnHorseRideStateChange();

    void OnHorseSkillDataChange();

    void OnSkillCompoundResult(bool bSuccess, uint itemId);
}
