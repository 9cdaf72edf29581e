namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IBindAccountActUI
{
    void ShowBindAccountActUI();

    void RefreshBindAccountActUI();
}
