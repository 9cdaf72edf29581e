using net;

namespace Q9Game;

/// <summary>Events of the player's team and of its invitations.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface ITeamLogic
{
    /// <summary>Raised when the player has sent an invitation.</summary>
    void OnInviteTimeChange();

    /// <summary>Raised when the list of received invitations has changed.</summary>
    void OnInviteInfoChange();

    void OnTeamInfoChange();

    /// <summary>Raised when a level of the team trial was first passed, or one of its awards was claimed.</summary>
    void OnFirstPassDataChange();

    void OnOnlinePlayerChange();

    void UpdateFriendInviteData(CSFriendInviteDataRes res);

    void OnTeamCardUIUpdate();
}
