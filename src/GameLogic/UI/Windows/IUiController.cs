namespace Q9Game;

/// <summary>Opens the windows of a feature when its events ask for them. <see cref="UISys.MakeControllers"/> lists them all.</summary>
public interface IUiController
{
    /// <summary>Binds the events, once.</summary>
    void RegUIMessage();
}
