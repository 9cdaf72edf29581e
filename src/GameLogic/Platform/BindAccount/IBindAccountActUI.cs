namespace Q9Game;

/// <summary>Events of the reward for binding an account of the channel.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBindAccountActUI
{
    void ShowBindAccountActUI();

    void RefreshBindAccountActUI();
}
