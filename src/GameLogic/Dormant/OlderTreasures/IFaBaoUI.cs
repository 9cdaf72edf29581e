namespace Q9Game;

/// <summary>Events of the old treasure system.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFaBaoUI
{
    void UpdateFaBaoData();

    void UpdateFaBaoHunLingData();
}
