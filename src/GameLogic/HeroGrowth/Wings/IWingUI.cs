namespace Q9Game;

/// <summary>Events of wings: opening their window, and changes of their data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IWingUI
{
    void ShowWingMainUI(EnumWingMainUITabType tabType);

    void OnWingDataChange();

    /// <summary>The wings were put on or taken off.</summary>
    void OnWingStateChange();
}

/// <summary>Tabs in the window of the wings.</summary>
public enum EnumWingMainUITabType
{
    TypeBaseInfo,
    TypeSoul,
    TypeFashion,
    TypeWakeUp,
}
