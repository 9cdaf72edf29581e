/*
 * Declares the UI events for changed XiaKeRoad data and for showing its window.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IXiaKeRoadUI
{
    void OnXiaKeRoadDataChange();

    void OnShowXiaKeRoadUI();
}
