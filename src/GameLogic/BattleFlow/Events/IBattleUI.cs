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

    void ShowWorldBossLearnSkill(BattleRollSkillEventParam roll);

    /// <summary>The messages about the world boss have changed.</summary>
    void UpdataWorldBossInfo();

    /// <summary>Opens the damage statistics.</summary>
    void ShowInjuryStatisticsUI();

    void ShowBattleResultUI(CSFinLevelRes resData);

    void CloseBattleResultUI();

    /// <summary>The player has learned a random skill.</summary>
    void ChooseRandomSkillId(int skillId);

    /// <summary>Opens the skill choice after a level-up in the battle.</summary>
    void ShowRandomSkillUI(LevelEventParam data);

    /// <summary>Hides the skill choice, which is still pending.</summary>
    void HideShowRandomSkillUI();

    /// <param name="rerandCnt">Number of times that other skills were requested.</param>
    void RefreshLevelReRandomSkill(int rerandCnt);

    /// <summary>The skill choice after a level-up has closed.</summary>
    void OnLvUpRandomSkillUIClose();

    /// <summary>Opens the turntable that draws the skills of an opened box.</summary>
    void ShowBattleTurnTable(LevelBoxEventParam data);

    void ShowBattleTurnTableRuleUI();

    /// <summary>Shows the skills that were learned from a box.</summary>
    void ShowChooseMiJiResultUI(List<SkillItemCfg> cfgs);

    void OnMiJiResultUIClose();

    /// <summary>Shows a short description of a random skill.</summary>
    void ShowSkillTipUI(int skillId);

    void CloseSkillTipUI();

    void OnInsideExpChange(AddExpParam param);

    void ShowReliveUI(bool isPvp);

    void CloseReliveUI();

    void ShowMysteriousLadyBossUI(uint gid, int skillCnt, int[] skillList);

    /// <summary>Shows the rise of the player's fighting power.</summary>
    void OnShowFigthChange(float oldFight, float newFight);

    /// <param name="leaveBattle">The player goes home; else the next level or the result follows.</param>
    void CloseAllBattleUI(bool leaveBattle);

    /// <summary>Shows a countdown.</summary>
    /// <param name="resDataLeftTime">Seconds to count.</param>
    /// <param name="isEnd">To the end of the battle, else to its start.</param>
    void OnEnterStageLeftTime(uint resDataLeftTime, bool isEnd);

    /// <summary>Shows or hides the notice that the other players aren't ready yet.</summary>
    void ShowWaitOtherUI(bool show);

    void MainPlayerMPChg();

    void MainPlayerZhaoShiChg();

    /// <summary>The gold of the player's run has changed.</summary>
    void RefreshBattleUIGold();

    /// <param name="goldNumber">All gold that the hero has collected in this battle.</param>
    void RefreshCollectGoldNum(ulong goldNumber);

    /// <param name="kuangShiNumber">All ore that the hero has collected in this battle.</param>
    void RefreshCollectKuangShiNum(long kuangShiNumber);

    void OnBossActorDie();

    /// <summary>The boss has made his entrance.</summary>
    void OnBossActorAppear();

    void ShowModelTranslataEffect(uint effectID, Vector3 pos);

    /// <summary>The player's companions have been summoned.</summary>
    void OnPlayerSummon();

    /// <summary>Raised when a player gets or loses the buff for standing beside a teammate.</summary>
    /// <param name="chg">True if he got it.</param>
    void OnActorTeamGainStateChg(ulong roleID, bool chg);

    /// <param name="count">Number of waves that have ended.</param>
    void RefreshWaveCount(int count);

    void UpdateLevelEmjioData();

    /// <summary>The server has sent the state of the world bosses.</summary>
    void RefreshWorldBossData();

    void RefreshBuyBossFightCnt();

    void RefreshWorldBossLearnSkill(int rerandCnt);

    void ShowWorldBossRoleSkill(CSWorldBossRandSkillData data);

    void RefreshBuyEndlessCount();

    /// <summary>The waves of a floor in the element tower were set.</summary>
    void ReFreshElementWaveConfig();

    void ShowEndlessStartSkillUI(BattleRollSkillEventParam param);

    void OnEndlessRankChg(CSNotifyXyRankChangeEvent resData);

    /// <summary>Opens the choice of the skills that a hell level begins with.</summary>
    void ShowHellLevelLearnSkill(uint gid, int skillCnt, int[] skillList);

    /// <param name="rerandCnt">Number of times that the player has requested other skills.</param>
    void RefreshHellLevelLearnSkill(uint gid, int skillCnt, int[] skillList, int rerandCnt);

    void CloseHellLevelLearnSkillUI();

    void ShowBattleGmUI(bool show);

    void ShowBossHatredGMUI();

    /// <param name="isBattleHide">True shows the HUD, false hides it.</param>
    void HideBattleMainUI(bool isBattleHide);
}
