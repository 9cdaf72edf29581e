using net;

namespace Q9Game;

/// <summary>Videos that the player watches for a reward.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IADLogic
{
    void OnADDataChange();

    void AdCfgChg();

    void AdWatchNotify(AdType adType, int param);
}
