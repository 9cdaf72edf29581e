using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupLogic)]
public interface ITeamLogic
{
    /// <summary>An invitation of the player's has gone out.</summary>
    void OnInviteTimeChange();

    /// <summary>An invitation to the player has come or gone.</summary>
    void OnInviteInfoChange();

    void OnTeamInfoChange();

    void OnOnlinePlayerChange();

    void UpdateFriendInviteData(CSFriendInviteDataRes res);

    void OnTeamCardUIUpdate();
}
