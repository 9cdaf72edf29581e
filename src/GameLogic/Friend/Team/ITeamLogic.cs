namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface ITeamLogic
{
    void OnTeamInfoChange();
}
