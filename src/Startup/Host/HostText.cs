namespace Q9Game;

/// <summary>Ids of the simulated host's texts, in the table of the launcher's texts.</summary>
public enum HostText
{
    AskForGameClub = 1,
    AskForReminders = 2,
    AskForPicture = 3,
    AdvertLeft = 5,
}
