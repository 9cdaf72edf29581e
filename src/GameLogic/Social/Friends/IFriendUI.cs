namespace Q9Game;

/// <summary>Lists of players: those of the friends' window, and one for invitations to a team.</summary>
public enum FriendUITabType
{
    MyFriend = 1,
    /// <summary>Friends from a messenger. This list is always empty.</summary>
    WXFriend = 2,
    /// <summary>Friends whose gifts of stamina can be claimed.</summary>
    GetTili = 3,
    ApplyList = 4,
    /// <summary>Blocked players.</summary>
    BlankFriend = 5,
    /// <summary>Players who can be invited to a team.</summary>
    OnlinePlayer = 6,
}

/// <summary>Events of the friends' windows.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IFriendUI
{
    void ShowFriendUI(FriendUITabType tabType);

    void UpdateFriendData();

    void UpdateSearchData(List<ContactsData> found);

    void UpdateRecommonFriend();

    void UpdateApplyRedNote(bool show);

    void UpdateGetTiLiRedNote(bool show);
}
