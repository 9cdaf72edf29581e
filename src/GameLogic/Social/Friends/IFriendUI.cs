namespace Q9Game;

public enum FriendUITabType
{
    MyFriend = 1,
    WXFriend = 2,
    GetTili = 3,
    ApplyList = 4,
    BlankFriend = 5,
    OnlinePlayer = 6,
}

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
