namespace Q9Game;

/// <summary>Ids of the simulated host's texts in the table TarvTextConfig. The template of its screen names the others.</summary>
public enum HostText
{
    AskForGameClub = 1,
    AskForReminders = 2,
    AskForPicture = 3,
    AdvertLeft = 5,
}
