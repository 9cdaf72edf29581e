/*
 * Carries the argument-free event raised after review reward settings or claim time change.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IPingLunActUI
{
    void RefreshPingLunActUI();
}
