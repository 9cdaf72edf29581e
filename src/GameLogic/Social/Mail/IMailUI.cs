using net;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IMailUI
{
    void RefreshMailList();

    void RefreshMailData(CSMailData mailDetail);

    void GetReward(ulong mailId);

    void GetAllReward();

    /// <summary>The number of unread letters may have changed.</summary>
    void UpdateMail();
}
