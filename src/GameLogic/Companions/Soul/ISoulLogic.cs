namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface ISoulLogic
{
    void OnSoulDataChange();
}
