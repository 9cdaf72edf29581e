using System.Numerics;

namespace Q9Game;

/// <summary>What players see of each other, and say to each other.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IChatUI
{
    void ShowChatVoiceUI();

    void CloseChatVoiceUI();

    void CancelVoice();

    /// <summary>The recording is over and being written down.</summary>
    void TransformVoice();

    /// <param name="showContent">What stands for the link while the player writes.</param>
    void AddInput(string link, string showContent);

    /// <summary>Any list of messages has changed.</summary>
    void AddChatDetailMsg();

    /// <summary>Something was said in private.</summary>
    void OnPrivateDataChange();

    void CreatePrivateChatChannal(ChatBaseData chatBaseData);

    void DelePrivateChannal(ulong roleID);

    void ShowPlayerDetail(ulong roleID, string roleName, uint worldID);

    void OnShowPlayerDetail();

    void OnClosePlayerDetail();

    /// <summary>A message has been read.</summary>
    void FreshUnRrad();

    void ClearContentInput(string said);

    void UpdateGlobalChatData();

    void ShowRedBagSendUI(int redBagId);

    /// <param name="place">Of his head, in the world.</param>
    void ShowPlayerSelectPageUI(Vector3 place, ChatBaseData data);

    void CloseChatUI();

    void SeletChatTbale(ChatShowData data);

    void ShowChatLinkUI(EChatLinkTabType tabType);
}
