namespace Q9Game;

/// <summary>What happens in a battle, for those who control it.</summary>
[DEventInterface(DEventGroup.GroupLogic)]
public interface IBattleLogic
{
    /// <summary>The player moves the hero by hand; told every frame as long as it lasts.</summary>
    void StartMove();

    void StopMove();

    void ShowBossHpBar(bool isShowBossHp, bool isShowBossAnim);

    /// <summary>A boss has its first HP to show.</summary>
    void BossHpChange(GameActor m_gameActor);

    void HideBossHpNode();
}
