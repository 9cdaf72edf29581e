/*
 * Declares the events of the immortals' feast: opening its windows, starting the arrow animation,
 * and one data change for each tab.
 */
namespace Q9Game;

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
