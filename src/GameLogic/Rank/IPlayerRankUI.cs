using net;

namespace Q9Game;

/// <summary>Events of the leaderboards: a window opens, or a leaderboard has been received.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IPlayerRankUI
{
    /// <param name="type">A <see cref="CSRankIDCommonList"/>.</param>
    void ShowPlayerRankUI(int type, bool canChangeType);

    void OnPlayerRankChanged();

    void OnPlayerRankChangedByType(uint type);

    /// <param name="type">0 for this server's ranking, 1 for the cross-server one.</param>
    void ShowConsumptionRankUI(uint type);

    void UpdatePlayerSelfTopRank(CSGetPlayerSelfTopRankRes res);
}
