namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMysticalGrottoUI
{
    void ShowMysticalGrottoUI();

    void OnRefreshMysticalGrottoData();

    void OnMysticalGrottoRed();
}
