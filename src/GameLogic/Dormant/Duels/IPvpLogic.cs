using net;

namespace Q9Game;

/// <summary>Changes of the search for a match, and of the players that it has found.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IPvpLogic
{
    void OnPvpMatchStateChange(MatchPlayerStatus oldState, MatchPlayerStatus newState);

    void OnPvpMatchTeamPlayerDataChange();

    void OnPvpMatchTeamPlayerStateChange();
}
