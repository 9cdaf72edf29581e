using System.Numerics;

namespace Q9Game;

/// <summary>Events of the chat and of other players' details.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChatUI
{
    void ShowChatVoiceUI();

    void CloseChatVoiceUI();

    void CancelVoice();

    /// <summary>Raised when the recording has ended and is being converted to text.</summary>
    void TransformVoice();

    /// <param name="showContent">The text that replaces the link in the input field.</param>
    void AddInput(string link, string showContent);

    /// <summary>Raised when any list of messages has changed.</summary>
    void AddChatDetailMsg();

    /// <summary>Raised when a private message was added.</summary>
    void OnPrivateDataChange();

    void CreatePrivateChatChannal(ChatBaseData chatBaseData);

    void DelePrivateChannal(ulong roleID);

    void ShowPlayerDetail(ulong roleID, string roleName, uint worldID);

    void OnShowPlayerDetail();

    void OnClosePlayerDetail();

    /// <summary>Raised when a message was read.</summary>
    void FreshUnRrad();

    /// <summary>Raised when the server has accepted a message.</summary>
    void ClearContentInput(ChatMsgParam sent);

    void UpdateGlobalChatData();

    void ShowRedBagSendUI(int redBagId);

    /// <param name="place">World position of the tapped head.</param>
    void ShowPlayerSelectPageUI(Vector3 place, ChatBaseData data);

    void CloseChatUI();

    void SeletChatTbale(ChatShowData data);

    void ShowChatLinkUI(EChatLinkTabType tabType);
}
