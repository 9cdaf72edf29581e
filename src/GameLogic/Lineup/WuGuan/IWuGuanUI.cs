/*
 * Declares the UI event that asks for the martial hall's main window.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IWuGuanUI
{
    void ShowWuGuanMainUI();
}
