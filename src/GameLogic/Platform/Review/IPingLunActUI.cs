namespace Q9Game;

/// <summary>Event of the rewards for reviews.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IPingLunActUI
{
    void RefreshPingLunActUI();
}
