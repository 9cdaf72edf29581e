namespace Q9Game;

/// <summary>The grotto's window, and changes of its data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMysticalGrottoUI
{
    void ShowMysticalGrottoUI();

    void OnRefreshMysticalGrottoData();

    void OnMysticalGrottoRed();

    /// <summary>The window with the finds was closed, and they fly to their buttons.</summary>
    void OnTweenMysticalGrottoGrid();
}
