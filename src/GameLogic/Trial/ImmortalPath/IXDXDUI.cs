using BattleCore;

namespace Q9Game;

/// <summary>Events and windows of the immortal path.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IXDXDUI
{
    void ShowXDXDMainUI();

    void ShowXDXDRuleUI();

    /// <summary>Shows the catalogue of skills.</summary>
    void ShowSkillPicUI();

    void ShowPlayerBattleProperty();

    /// <param name="needCloseBtn">Shows the buttons that continue or quit the battle.</param>
    void ShowPlayerDetailSkillInfoUI(bool needCloseBtn);

    /// <summary>Sells skills between two stages.</summary>
    void ShowXDXDSkillShopUI(LevelSkillShopEventParam param);

    void XianDaoDataUpdate();

    void SelectItemHighLight(uint skillId);
}
