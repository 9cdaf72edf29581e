namespace Q9Game;

/// <summary>Event that opens the cross-server leaderboards.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface ICrossServerAllRankUI
{
    /// <param name="type">A <see cref="CSRankIDCommonList"/>.</param>
    void ShowPlayerRankUI(int type, bool canChangeType);
}
