namespace PracticeServer;

/// <summary>
/// The level that a hero had reached when events began to ask for higher ones. Until that season ends it still brings the rewards that it brought before
/// (<see cref="FestivalTask.FormerLevel"/>).
/// </summary>
public sealed class LevelAtUpdate
{
    /// <summary>The level, and the number of the season; 0 in saves from before the update.</summary>
    public int Level, SeasonNumber;

    /// <summary>Must be called at login before <see cref="Role.LastSeen"/> changes.</summary>
    public static void Note(Role role)
    {
        var update = role.Get<LevelAtUpdate>();
        if (update.SeasonNumber == 0)
            (update.Level, update.SeasonNumber) = (role.Base.Level, Season.Of(role, Season.DayOf(role.LastSeen)).Number);
    }

    public static bool Reaches(Role role, int level) =>
        role.Get<LevelAtUpdate>() is var update && update.SeasonNumber == Season.Of(role).Number && update.Level >= level;
}
