namespace Q9Game;

/// <summary>Events of the rewards for sharing the game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShareUI
{
    void UpdateShareData();

    void HideShareBtn();
}
