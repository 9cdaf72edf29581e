namespace Q9Game;

/// <summary>Events of the harvest board.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFullRiceUI
{
    void UpdateActCfg();

    void UpdateActData();

    void OnRedStateChange();
}
