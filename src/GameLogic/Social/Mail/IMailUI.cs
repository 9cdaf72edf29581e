using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMailUI
{
    void RefreshMailList();

    void RefreshMailData(CSMailData mailDetail);

    void GetReward(ulong mailId);

    void GetAllReward();

    /// <summary>Raised when the number of unread mails may have changed.</summary>
    void UpdateMail();
}
