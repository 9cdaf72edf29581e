namespace Q9Game;

/// <summary>State of the player's current level.</summary>
public enum LevelStatus
{
    StatusInit = 0,
    StatusLoading = 1,
    StatusLoadingErr = 2,
    StatusLoaded = 3,
    StatusWaitFinLevel = 4, // the server has been asked for the result
    StatusFinLevel = 5, // never set
    StatusWaitExitHome = 6, // the result is on the screen
}
