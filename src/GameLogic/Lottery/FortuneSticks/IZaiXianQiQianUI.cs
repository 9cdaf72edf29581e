namespace Q9Game;

/// <summary>Events of the fortune sticks.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IZaiXianQiQianUI
{
    void ShowZaiXianQiFuUI();

    void UpdateZaiXianQiFuPlayerData();

    /// <summary>Shows or hides the middle of the window, which the drawn stick covers.</summary>
    void IsShowZaiXianQiQianUIMiddleNode(bool isShown);
}
