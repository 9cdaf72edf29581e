namespace Q9Game;

/// <summary>Event that opens the martial hall's main screen.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWuGuanUI
{
    void ShowWuGuanMainUI();
}
