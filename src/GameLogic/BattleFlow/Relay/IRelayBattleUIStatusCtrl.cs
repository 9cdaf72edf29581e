using BattleCore;

namespace Q9Game;

/// <summary>Screen for one state of the relay connection.</summary>
public interface IRelayBattleUIStatusCtrl
{
    void OnEnter(BattleClient client);

    void OnLeave();

    /// <summary>Called every frame while the screen is shown.</summary>
    void Update()
    {
    }
}
