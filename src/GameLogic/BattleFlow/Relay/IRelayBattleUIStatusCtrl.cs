using BattleCore;

namespace Q9Game;

/// <summary>One of the relay's screens.</summary>
public interface IRelayBattleUIStatusCtrl
{
    void OnEnter(BattleClient client);

    void OnLeave();

    /// <summary>Once per frame while the screen is up.</summary>
    void Update()
    {
    }
}
