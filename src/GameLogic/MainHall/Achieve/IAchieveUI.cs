/*
 * UI events for opening the achievements and for changes to them.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IAchieveUI
{
    void ShowAchieveUI();

    void OnAchieveChanged();
}
