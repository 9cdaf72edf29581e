/*
 * Declares the events that open the limited packs, redraw them and refresh their red dot.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IChaoZhiLiBaoUI
{
    void ShowChaoZhiLiBaoUI();

    void UpdataChaoZhiLiBaoInfo();

    void UpdateUIMainPageRed();
}
