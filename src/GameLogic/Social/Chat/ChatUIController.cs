/*
 * Subscribes handlers to chat events in RegUIMessage and holds no state of its own. Several
 * handlers open or close a window directly. Player details go through a server request in ChatSys
 * first, and a conversation is created there before ChatUI opens on it.
 */
using System.Numerics;
using net;

namespace Q9Game;

/// <summary>Opens the windows around the chat: conversations, player details, red packets and voice recording.</summary>
public sealed class ChatUIController : IUiController
{
    private static UIManager Windows => UISys.Mgr;

    public void RegUIMessage()
    {
        UISys.OpenOn<ChatVoiceUI>(IChatUI_Event.ShowChatVoiceUI);
        GameEvent.AddListener(IChatUI_Event.CloseChatVoiceUI, static () => Windows.CloseWindow<ChatVoiceUI>());
        GameEvent.AddListener<ChatBaseData>(IChatUI_Event.CreatePrivateChatChannal, OpenConversation);
        // The window opens only once the reply has arrived, because Init needs the player built
        // from it.
        GameEvent.AddListener<ulong, string, uint>(IChatUI_Event.ShowPlayerDetail, static (roleId, _, worldId) =>
            ChatSys.Instance.RequestRoleDetail(roleId, worldId, static player => Windows.ShowWindowAsync<PlayerDetailUI>(window => window.Init(player))));
        GameEvent.AddListener(IChatUI_Event.OnClosePlayerDetail, static () => ChatSys.Instance.OtherPlayerData = null);
        UISys.OpenOn<RedBagSendUI, int>(IChatUI_Event.ShowRedBagSendUI, static (window, id) => window.Init(id));
        GameEvent.AddListener<Vector3, ChatBaseData>(IChatUI_Event.ShowPlayerSelectPageUI, static (place, data) =>
            Windows.ShowWindowAsync<PlayerSelectPage>(window => window.Init(place, data)));
    }

    private static void OpenConversation(ChatBaseData partner)
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player)
            return;

        // World 0 counts as the player's own: for a player of world 5, partners of worlds 0 and 5
        // get CS_CHAT_PRIATE, one of world 7 CS_CHAT_GLOBAL_PRIVATE.
        var channel = partner.worldID != 0 && partner.worldID != player.WorldID ? CS_CHAT_TYPE.CS_CHAT_GLOBAL_PRIVATE : CS_CHAT_TYPE.CS_CHAT_PRIATE;
        // Leaves an existing conversation and its messages as they are.
        ChatSys.Instance.CreatePrivateChatChannal(partner, channel);
        ChatUI.Open(new(channel, partner));
    }
}
