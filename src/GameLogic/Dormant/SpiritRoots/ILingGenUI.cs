namespace Q9Game;

/// <summary>Event of the spiritual roots. Nothing raises it.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ILingGenUI
{
    void UpdateLingGenData();
}
