/*
 * Carries the event that tells windows of changed ad data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IAdPlatformUI
{
    void OnAdPlatDataUpdate();
}
