using net;

namespace Q9Game;

/// <summary>Videos that the player watches for a reward.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IADLogic
{
    /// <summary>Raised when the number of videos that were watched today has changed.</summary>
    void OnADDataChange();

    /// <summary>Raised when the server offers other videos.</summary>
    void AdCfgChg();

    /// <summary>Raised when the player has received the reward for a video.</summary>
    /// <param name="param">First parameter of the reward, such as the id of a pack.</param>
    void AdWatchNotify(AdType adType, int param);
}
