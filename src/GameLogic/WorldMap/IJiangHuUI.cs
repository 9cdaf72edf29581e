using net;

namespace Q9Game;

/// <summary>Events of the world map and its windows.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IJiangHuUI
{
    void OnMapActorEnter(JiangHuActor actor);

    void OnMapActorExit(JiangHuActorIdentityType identity, uint actorGID);

    /// <summary>The player's clothes, mount or pet have changed.</summary>
    void OnFreshPlayerModel(JiangHuActor actor);

    void OnFreshPlayerBianShenModel(JiangHuActor actor);

    void OnLoadMap();

    void ShowSettingUI();

    void ShowBianShenUI();

    void ShowFireworksUI();

    void ShowCatchThiefUI();

    void ShowEmojiUI();

    /// <summary>The settings of which players are shown have changed.</summary>
    void OnSetting();

    /// <param name="actors">All players at the tapped point.</param>
    void ShowActorList(List<JiangHuActor> actors);

    void CathThiefResult(CSJiangHuThiefStopThiefRes res);

    void UpdateThiefData();

    void UpdateEmojisData(uint actorGID, int emojisId);

    void UpdateShowMonsterData();

    void ShowJiangHuBossPage();

    void ShowJiangHuMonsterPage(uint monsterLibID, uint monsterID);

    void OnBountyDataChange();

    void ShowJiangHuBossRoleSkill(CSJiangHuBossRandSkillData skills);

    /// <summary>The search for a team that takes on a bounty has begun.</summary>
    void StartMatch();

    /// <summary>The search for a team is over, with or without one.</summary>
    void CancelMatch();

    void RefreshBossMonsterData();

    void ShowJiangHuShopUI();

    void ShowJiangHuFireworksBoxUI();

    /// <summary>Hides the figures during the page transition: with their own sorting order they would lie over the next page.</summary>
    void SetActorWidgetShow(bool isShown);
}
