namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IHolidayActUI
{
    void OnRedBagDataChange();
}
