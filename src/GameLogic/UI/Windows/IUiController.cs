namespace Q9Game;

/// <summary>Opens the windows of a feature when its events ask for them. <see cref="UISys"/> finds the class by its name.</summary>
public interface IUiController
{
    /// <summary>Binds the events, once.</summary>
    void RegUIMessage();
}
