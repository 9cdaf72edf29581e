/*
 * Declares the event that switches the display of the custom boss's model.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ICustomBossUI
{
    void IsCustomBossModelDisplay(bool show);
}
