using System.Numerics;

namespace Q9Game;

[DEventInterface(DEventGroup.GroupUI)]
public interface IBattleUI
{
    void ShowMysteriousLadyBossUI(uint gid, int skillCnt, int[] skillList);

    void HideBattleMainUI(bool isBattleHide);

    void ShowBattleGmUI(bool show);

    void ShowBossHatredGMUI();

    /// <summary>Tells the player that the others aren't ready yet.</summary>
    void ShowWaitOtherUI(bool show);

    /// <summary>Shows that the player has grown stronger.</summary>
    void OnShowFigthChange(float oldFight, float newFight);

    void MainPlayerMPChg();

    void MainPlayerZhaoShiChg();

    void RefreshCollectGoldNum(ulong goldNumber);

    void RefreshCollectKuangShiNum(long kuangShiNumber);

    void OnBossActorDie();

    /// <summary>The boss has made his entrance.</summary>
    void OnBossActorAppear();

    void ShowModelTranslataEffect(uint effectID, Vector3 pos);
}
