namespace Q9Game;

public enum GodTreeBuyTipEnum
{
    BuySkillTip,
    BuyAwardTicketTip,
}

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

    void UpdataGodTreeBaseData();

    void UpdataGodTreeInfo();

    void UpdateGodTreeBattleShenJi();

    void UpdateGodTreeBattleSkill();

    void UpdateGodTreeAchieveData();

    void UpdateGodTreeAchieveLevelAward();

    /// <summary>The player has tapped a place on which he may build.</summary>
    void ShowBattleShenJiOperateWidget(LevelItemVisual bed);

    void HandelGodTreeBuildState(bool inBuild);

    void OnBuyAwardTicketSuccess();

    void UpdateGodTreeNextActOpenTime();
}
