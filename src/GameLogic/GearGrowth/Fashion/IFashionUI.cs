namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IFashionUI
{
    void UpdateFashionData();
}
