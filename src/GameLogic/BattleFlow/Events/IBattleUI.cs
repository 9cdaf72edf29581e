using System.Numerics;
using BattleCore;
using net;

namespace Q9Game;

/// <summary>Opens, closes and refreshes the windows of battles.</summary>
[DEventInterface(DEventGroup.GroupUI)]
public interface IBattleUI
{
    void ShowBattleMainUI();

    void ShowWorldBossBattleMainUI();

    void ShowPauseUI();

    /// <summary>Asks whether the player really leaves.</summary>
    void ShowQuitBattleMakeSureUI(string content);

    void ShowXiangYangRuleUI();

    void ShowWorldBossRuleUI();

    void ShowWorldBossMainUI(bool show);

    void ShowWorldBossAwardUI();

    void ShowWorldBossLearnSkill(BattleCore.BattleRollSkillEventParam roll);

    /// <summary>There is news of the world boss.</summary>
    void UpdataWorldBossInfo();

    /// <summary>Who did how much damage.</summary>
    void ShowInjuryStatisticsUI();

    void ShowBattleResultUI(CSFinLevelRes resData);

    void CloseBattleResultUI();

    /// <summary>The player has learned a random skill.</summary>
    void ChooseRandomSkillId(int skillId);

    /// <summary>Opens the skill choice after a level-up in the battle.</summary>
    void ShowRandomSkillUI(LevelEventParam data);

    /// <summary>Hides that choice; it is still to be made.</summary>
    void HideShowRandomSkillUI();

    /// <param name="rerandCnt">How often other skills have been asked for.</param>
    void RefreshLevelReRandomSkill(int rerandCnt);

    /// <summary>That choice is over.</summary>
    void OnLvUpRandomSkillUIClose();

    /// <summary>A box has been opened and draws skills.</summary>
    void ShowBattleTurnTable(LevelBoxEventParam data);

    void ShowBattleTurnTableRuleUI();

    /// <summary>What the box has taught.</summary>
    void ShowChooseMiJiResultUI(List<SkillItemCfg> cfgs);

    void OnMiJiResultUIClose();

    /// <summary>Tells in short what a random skill does.</summary>
    void ShowSkillTipUI(int skillId);

    void CloseSkillTipUI();

    void OnInsideExpChange(AddExpParam param);

    void ShowReliveUI(bool isPvp);

    void CloseReliveUI();

    void ShowMysteriousLadyBossUI(uint gid, int skillCnt, int[] skillList);

    /// <summary>Shows that the player has grown stronger.</summary>
    void OnShowFigthChange(float oldFight, float newFight);

    /// <param name="leaveBattle">The player goes home; else the next level or the result follows.</param>
    void CloseAllBattleUI(bool leaveBattle);

    /// <summary>Counts down to the beginning.</summary>
    void OnEnterStageLeftTime(uint resDataLeftTime, bool isEnd);

    /// <summary>Tells the player that the others aren't ready yet.</summary>
    void ShowWaitOtherUI(bool show);

    void MainPlayerMPChg();

    void MainPlayerZhaoShiChg();

    /// <summary>The gold of the player's run has changed.</summary>
    void RefreshBattleUIGold();

    void RefreshCollectGoldNum(ulong goldNumber);

    void RefreshCollectKuangShiNum(long kuangShiNumber);

    void OnBossActorDie();

    /// <summary>The boss has made his entrance.</summary>
    void OnBossActorAppear();

    void ShowModelTranslataEffect(uint effectID, Vector3 pos);

    /// <summary>The player's companions have taken their places.</summary>
    void OnPlayerSummon();

    void OnActorTeamGainStateChg(ulong roleID, bool chg);

    void RefreshWaveCount(int count);

    void UpdateLevelEmjioData();

    void RefreshWorldBossData();

    void RefreshBuyBossFightCnt();

    void RefreshWorldBossLearnSkill(int rerandCnt);

    void ShowWorldBossRoleSkill(CSWorldBossRandSkillData data);

    void RefreshBuyEndlessCount();

    /// <summary>The waves of a tower's floor are known.</summary>
    void ReFreshElementWaveConfig();

    void ShowEndlessStartSkillUI(BattleCore.BattleRollSkillEventParam param);

    void OnEndlessRankChg(CSNotifyXyRankChangeEvent resData);

    /// <summary>Offers the skills with which a hell level begins.</summary>
    void ShowHellLevelLearnSkill(uint gid, int skillCnt, int[] skillList);

    /// <param name="rerandCnt">How often the player has asked for other skills.</param>
    void RefreshHellLevelLearnSkill(uint gid, int skillCnt, int[] skillList, int rerandCnt);

    void CloseHellLevelLearnSkillUI();

    void ShowBattleGmUI(bool show);

    void ShowBossHatredGMUI();

    void HideBattleMainUI(bool isBattleHide);
}
