using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IPlayerRankUI
{
    /// <param name="type">A <see cref="CSRankIDCommonList"/>.</param>
    void ShowPlayerRankUI(int type, bool canChangeType);

    void OnPlayerRankChanged();

    void OnPlayerRankChangedByType(uint type);

    /// <param name="type">0 for this server's, 1 for that of all.</param>
    void ShowConsumptionRankUI(uint type);

    void UpdatePlayerSelfTopRank(CSGetPlayerSelfTopRankRes res);
}
