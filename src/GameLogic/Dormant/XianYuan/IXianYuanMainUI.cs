/*
 * Declares one event without arguments, which BelongingsEvents follows as a change of belongings.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IXianYuanMainUI
{
    void UpdateXianYuanData();
}
