namespace Q9Game;

/// <summary>The tasks that the player finds in the JiangHu.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuTaskUI
{
    void CloseTaskUI();
}
