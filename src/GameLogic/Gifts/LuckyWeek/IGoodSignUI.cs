namespace Q9Game;

/// <summary>Event that opens the card of the lucky week.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IGoodSignUI
{
    void ShowGoodSignUI();
}
