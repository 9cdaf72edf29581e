/*
 * Declares the UI events for showing the welfare centre and for its changed data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFuLiZhongXinUI
{
    void ShowFuLiZhongXinUI();

    void UpdateFuLiZhongXinData();
}
