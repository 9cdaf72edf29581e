/*
 * Declares the events that open the month cards and report their changes and closing.
 */
namespace Q9Game;

/// <summary>Events of the month cards.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ISuperMonthCardUI
{
    void UpdateSuperMonthCardData();

    void UpdateSuperMonthCardRedPoint();

    void ShowSuperMonthCardUI();

    void OnSuperMonthCardClose();
}
