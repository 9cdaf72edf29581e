namespace Q9Game;

/// <summary>Rewards for sharing the game.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IShareUI
{
    void UpdateShareData();

    void HideShareBtn();
}
