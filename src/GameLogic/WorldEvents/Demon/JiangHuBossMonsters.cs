/*
 * Draws the followers that JiangHuBossDataMgr has placed, and none while the event is closed. Each
 * refresh hands the list to ShowMembers, which sets up a figure per follower through
 * JiangHuUIMonsterActorWidget.Init; a tap on a figure asks for the follower's page.
 */
namespace Q9Game;

/// <summary>The followers of the boss on the world map.</summary>
public sealed class JiangHuBossMonsters : JiangHuNpcGroup<JiangHuUIMonsterActorWidget>
{
    protected override int[] Events => [IJiangHuUI_Event.RefreshBossMonsterData, ICommUI_Event.OnActivityOpenChg];

    protected override void Refresh() =>
        ShowMembers(JiangHuBossDataMgr.IsOpen ? JiangHuBossDataMgr.Instance.GetNowShowMonsterData() : [], static (figure, monster) => figure.Init(monster));
}

/// <summary>A monster on the world map.</summary>
public sealed class JiangHuUIMonsterActorWidget : JiangHuUINpc
{
    public void Init(JiangHuMonsterData monster)
    {
        // A monster without a row in the monster table gets model 0.
        ShowActor(MonsterCfgMgr.Instance.GetMonsterCfg(monster.cfg.MonsterID)?.ModelID ?? 0, null);
        SetName(monster.cfg.MonsterName);
        UpdateActorPos(monster.pos.X, monster.pos.Y);
        SetCallBack(() => GameEvent.Get<IJiangHuUI>().ShowJiangHuMonsterPage(monster.cfg.MonsterLibID, monster.cfg.MonsterID));
    }
}
