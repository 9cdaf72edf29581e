/*
 * Tells listeners about a changed offer config and a closed window.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ITimeLimitBootyUI
{
    void RefreshTimeLimitBootyConfig();

    void OnTimeLimitBootyUIClose();
}
