namespace Q9Game;

/// <summary>Event of the souls of mounts and wings.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface ISoulLogic
{
    void OnSoulDataChange();
}
