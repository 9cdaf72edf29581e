/*
 * Turns the ShowFriendUI event into an open FriendUI and passes its tab to Init.
 */
namespace Q9Game;

/// <summary>Opens the friends' window.</summary>
public sealed class FriendUIController : IUiController
{
    public void RegUIMessage() =>
        UISys.OpenOn<FriendUI, FriendUITabType>(IFriendUI_Event.ShowFriendUI, static (window, tab) => window.Init(tab));
}
