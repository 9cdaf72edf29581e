namespace Q9Game;

/// <summary>Event of the video rewards.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IAdPlatformUI
{
    void OnAdPlatDataUpdate();
}
