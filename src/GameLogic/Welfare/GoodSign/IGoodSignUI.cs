/*
 * Declares the one UI event for showing the GoodSign window.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IGoodSignUI
{
    void ShowGoodSignUI();
}
