namespace Q9Game;

/// <summary>News of the older treasures.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFaBaoUI
{
    void UpdateFaBaoData();

    void UpdateFaBaoHunLingData();
}
