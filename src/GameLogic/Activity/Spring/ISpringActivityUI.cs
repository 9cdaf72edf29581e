namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface ISpringActivityUI
{
    void SpringActivityDataChange();

    void ShowSpringActivityUI();
}
