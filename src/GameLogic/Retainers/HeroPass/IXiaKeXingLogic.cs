namespace Q9Game;

/// <summary>Events of the hero pass, and of the privileges that its token gives.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IXiaKeXingLogic
{
    void OnXiaKeXingDataChange();

    void OnPrivilegeDataChange();
}
