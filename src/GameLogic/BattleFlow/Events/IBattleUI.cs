namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IBattleUI
{
    void ShowMysteriousLadyBossUI(uint gid, int skillCnt, int[] skillList);

    void HideBattleMainUI(bool isBattleHide);

    void ShowBattleGmUI(bool show);

    void ShowBossHatredGMUI();
}
