namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IGuideTaskUI
{
    void RefreshGuideTaskData();

    /// <param name="isHide">Whether the last task is done.</param>
    void HideGuideTaskBtn(bool isHide);

    void RefreshRed();
}
