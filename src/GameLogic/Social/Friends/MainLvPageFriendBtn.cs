using ResDef;

namespace Q9Game;

/// <summary>Home screen button that opens the friends' window. It has a red dot for applicants and gifts.</summary>
public sealed class MainLvPageFriendBtn() : MainLevelPageBtnBase(FuncType.FUNC_TYPE_FIREND)
{
    protected override bool IsRed => FriendMgr.Instance.CheckAllRedNote(bSendMsg: false);

    protected override int[] Events => [IFriendUI_Event.UpdateFriendData];

    protected override void Open() => GameEvent.Get<IFriendUI>().ShowFriendUI(FriendUITabType.MyFriend);
}
