namespace Q9Game;

/// <summary>Events of the top three of a cross-server leaderboard.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ICrossServerPlayerRankUI
{
    /// <param name="type">A <see cref="CSRankIDCommonList"/>.</param>
    void ShowPlayerRankUI(int type, bool canChangeType);

    void TodayCrossSvrLikeNumChange();
}
