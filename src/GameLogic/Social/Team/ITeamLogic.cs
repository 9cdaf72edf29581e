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

    /// <summary>Who first won a level of the trial, or which of its awards are drawn.</summary>
    void OnFirstPassDataChange();

    void OnOnlinePlayerChange();

    void UpdateFriendInviteData(CSFriendInviteDataRes res);

    void OnTeamCardUIUpdate();
}
