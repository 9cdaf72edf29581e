namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMysticalGrottoUI
{
    void ShowMysticalGrottoUI();

    void OnRefreshMysticalGrottoData();

    void OnMysticalGrottoRed();

    /// <summary>What was found has been told, and goes where it is kept.</summary>
    void OnTweenMysticalGrottoGrid();
}
