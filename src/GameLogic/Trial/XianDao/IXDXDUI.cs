using BattleCore;

namespace Q9Game;

/// <summary>What the trial of the immortal path shows.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXDXDUI
{
    /// <summary>Sells skills between two stages.</summary>
    void ShowXDXDSkillShopUI(LevelSkillShopEventParam param);
}
