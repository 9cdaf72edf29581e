/*
 * Declares the UI events for one activity's changed configuration, data and red mark.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFullRiceUI
{
    void UpdateActCfg();

    void UpdateActData();

    void OnRedStateChange();
}
