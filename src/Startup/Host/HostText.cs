namespace Q9Game;

/// <summary>What the stand-in for a host says. These are texts of the launcher's interface, not of the game.</summary>
public enum HostText
{
    AskForCircle = 1,
    AskForReminders = 2,
    AskForPicture = 3,
    AdvertLeft = 5,
}
