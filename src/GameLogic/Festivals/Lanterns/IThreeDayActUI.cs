namespace Q9Game;

/// <summary>Events of the Lanterns event.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IThreeDayActUI
{
    void ShowThreeDayActUI();

    void OnThreeDayActConfigUpdate();

    void OnThreeDayActDataUpdate();
}
