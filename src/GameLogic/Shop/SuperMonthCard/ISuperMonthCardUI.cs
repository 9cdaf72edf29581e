/*
 * Declares the month card's events in the UI group; none carries data.
 */
namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISuperMonthCardUI
{
    void UpdateSuperMonthCardData();

    void UpdateSuperMonthCardRedPoint();

    void ShowSuperMonthCardUI();

    void OnSuperMonthCardClose();
}
