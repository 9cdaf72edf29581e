using net;

namespace Q9Game;

/// <summary>Events of the player's mails.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IMailUI
{
    void RefreshMailList();

    void RefreshMailData(CSMailData mailDetail);

    /// <summary>Raised when the attachment of a mail was claimed.</summary>
    void GetReward(ulong mailId);

    /// <summary>Raised when the attachments of several mails were claimed.</summary>
    void GetAllReward();

    /// <summary>Raised when the number of unread mails may have changed.</summary>
    void UpdateMail();
}
