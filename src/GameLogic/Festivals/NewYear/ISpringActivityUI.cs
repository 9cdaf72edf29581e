namespace Q9Game;

/// <summary>Events of the New Year's festival.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ISpringActivityUI
{
    void SpringActivityDataChange();

    void ShowSpringActivityUI();
}
