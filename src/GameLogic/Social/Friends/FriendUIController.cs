namespace Q9Game;

/// <summary>Opens the friends' window.</summary>
public sealed class FriendUIController : IUiController
{
    public void RegUIMessage() =>
        GameEvent.AddListener<FriendUITabType>(IFriendUI_Event.ShowFriendUI, static tab => UISys.Mgr.ShowWindowAsync<FriendUI>(window => window.Init(tab)));
}
