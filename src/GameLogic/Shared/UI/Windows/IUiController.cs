namespace Q9Game;

/// <summary>Opens the windows of a feature when its events are raised. <see cref="UISys.MakeControllers"/> lists them all.</summary>
public interface IUiController
{
    /// <summary>Registers the event listeners. Called once.</summary>
    void RegUIMessage();
}
