namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IThreeDayActUI
{
    void ShowThreeDayActUI();

    void OnThreeDayActConfigUpdate();

    void OnThreeDayActDataUpdate();
}
