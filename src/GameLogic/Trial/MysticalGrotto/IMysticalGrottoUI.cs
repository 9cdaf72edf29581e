namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMysticalGrottoUI
{
    void ShowMysticalGrottoUI();

    void OnRefreshMysticalGrottoData();

    void OnMysticalGrottoRed();

    /// <summary>The window with the finds was closed, and they fly to their buttons.</summary>
    void OnTweenMysticalGrottoGrid();
}
