/*
 * UI events that open the stick draw, refresh it and toggle its middle node.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IZaiXianQiQianUI
{
    void ShowZaiXianQiFuUI();

    void UpdateZaiXianQiFuPlayerData();

    void IsShowZaiXianQiQianUIMiddleNode(bool isShown);
}
