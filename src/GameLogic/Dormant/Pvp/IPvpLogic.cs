/*
 * Reports match changes to logic listeners; only the state change carries values, the old and the
 * new.
 */
using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface IPvpLogic
{
    void OnPvpMatchStateChange(MatchPlayerStatus oldState, MatchPlayerStatus newState);

    void OnPvpMatchTeamPlayerDataChange();

    void OnPvpMatchTeamPlayerStateChange();
}
