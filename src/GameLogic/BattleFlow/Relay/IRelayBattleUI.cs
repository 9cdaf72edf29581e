using BattleCore;

namespace Q9Game;

/// <summary>Tells the relay's screens how the connection stands.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IRelayBattleUI
{
    /// <summary>Once per frame while a relay battle runs.</summary>
    void UpdateRelayUI(BattleClient client);

    void Reset();
}
