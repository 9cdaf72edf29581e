namespace Q9Game;

/// <summary>What the player is asked to buy: a change of his skill, or a ticket.</summary>
public enum GodTreeBuyTipEnum
{
    BuySkillTip,
    BuyAwardTicketTip,
}

/// <summary>Windows of the god tree, and changes of its data.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IGodTreeUI
{
    void ShowGodTreeMainUI();

    void ShowGodTreeRuleUI();

    void ShowGodTreeAwardUI();

    void ShowGodTreeAchieveUI();

    void ShowGodTreeAchieveLevelAwardUI();

    void ShowGodTreeBuyTipUI(GodTreeBuyTipEnum kind, uint skillId);

    void ShowGodTreeShenJiSelectUI();

    void CloseGodTreeShenJiSelectUI();

    void ShowGodTreeSkillSelectUI();

    void CloseGodTreeSkillSelectUI();

    /// <summary>The numbers of today's purchases have changed.</summary>
    void UpdataGodTreeBaseData();

    /// <summary>The map or the lent machines of the period have changed.</summary>
    void UpdataGodTreeInfo();

    void UpdateGodTreeBattleShenJi();

    void UpdateGodTreeBattleSkill();

    void UpdateGodTreeAchieveData();

    void UpdateGodTreeAchieveLevelAward();

    /// <summary>The player has tapped a place on which he may build.</summary>
    void ShowBattleShenJiOperateWidget(LevelItemVisual bed);

    /// <summary>The build mode was turned on or off.</summary>
    void HandelGodTreeBuildState(bool inBuild);

    void OnBuyAwardTicketSuccess();

    void UpdateGodTreeNextActOpenTime();
}
