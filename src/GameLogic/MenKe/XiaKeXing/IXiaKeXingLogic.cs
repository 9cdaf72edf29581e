/*
 * Declares the logic events for changed XiaKeXing data and changed privileges.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IXiaKeXingLogic
{
    void OnXiaKeXingDataChange();

    void OnPrivilegeDataChange();
}
