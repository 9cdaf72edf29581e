namespace Q9Game;

/// <summary>Events of the Peach Feast: its windows open, or its data has changed.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IImmortalCelebrationUI
{
    void ShowImmortalCelebrationMainUI();

    void OnImmortalCelebrationSignDataChanged();

    void OnImmortalCelebrationTaskDataChanged();

    void OnImmortalCelebrationArcheryDataChanged();

    void OnImmortalCelebrationGiftDataChanged();

    void StartShotArrowAnimation();

    void ShowSignRetroActiveUI(uint day);
}
