namespace Q9Game;

/// <summary>Events of the beginner's tasks.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IGuideTaskUI
{
    void RefreshGuideTaskData();

    /// <param name="isHide">Whether the last task is done.</param>
    void HideGuideTaskBtn(bool isHide);

    void RefreshRed();
}
