namespace Q9Game;

/// <summary>Events of the limited-time offer.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ITimeLimitBootyUI
{
    void RefreshTimeLimitBootyConfig();

    void OnTimeLimitBootyUIClose();
}
