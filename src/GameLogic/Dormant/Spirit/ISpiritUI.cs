namespace Q9Game;

/// <summary>Event of the player's spirits.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ISpiritUI
{
    void SpiritDataChange();
}
