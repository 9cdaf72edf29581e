namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISuperMonthCardUI
{
    void OnSuperMonthCardClose();
}
