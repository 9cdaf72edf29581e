using BattleCore;

namespace Q9Game;

/// <summary>Updates the screens that show the state of the relay connection.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IRelayBattleUI
{
    /// <summary>Raised every frame while a relay battle runs.</summary>
    void UpdateRelayUI(BattleClient client);

    /// <summary>Closes the screen that is shown.</summary>
    void Reset();
}
