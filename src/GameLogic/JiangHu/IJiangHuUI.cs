using net;

namespace Q9Game;

/// <summary>The world map, and what goes on there.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuUI
{
    void OnMapActorEnter(JiangHuActor actor);

    void OnMapActorExit(JiangHuActorIdentityType identity, uint actorGID);

    /// <summary>What he wears, rides or is followed by.</summary>
    void OnFreshPlayerModel(JiangHuActor actor);

    void OnFreshPlayerBianShenModel(JiangHuActor actor);

    void OnLoadMap();

    void ShowSettingUI();

    void ShowBianShenUI();

    void ShowFireworksUI();

    void ShowCatchThiefUI();

    void ShowEmojiUI();

    /// <summary>The player has changed whom he wants to see.</summary>
    void OnSetting();

    /// <param name="actors">All who stand where the player has tapped.</param>
    void ShowActorList(List<JiangHuActor> actors);

    void CathThiefResult(CSJiangHuThiefStopThiefRes res);

    void UpdateThiefData();

    void UpdateEmojisData(uint actorGID, int emojisId);

    void UpdateShowMonsterData();

    void ShowJiangHuBossPage();

    void ShowJiangHuMonsterPage(uint monsterLibID, uint monsterID);

    void OnBountyDataChange();

    void ShowJiangHuBossRoleSkill(CSJiangHuBossRandSkillData skills);

    void StartMatch();

    void CancelMatch();

    void RefreshBossMonsterData();

    void ShowJiangHuShopUI();

    void ShowJiangHuFireworksBoxUI();

    /// <summary>Hides the figures during the page transition: with their own sorting order they would lie over the next page.</summary>
    void SetActorWidgetShow(bool isShown);
}
