/*
 * Puts the boss's figure on the map while his event is open, and opens his page when the figure is
 * tapped. Refresh reads the current boss and stage effect from JiangHuBossDataMgr and brings the
 * figure in line with them.
 */
namespace Q9Game;

/// <summary>The boss's lair on the world map. While the event runs he stands before it, in the mist of the district's stage.</summary>
public sealed class JiangHuBossItem : JiangHuSpecialItemBase
{
    private const float c_bossScale = 1.7f;

    private JiangHuUIMonsterActorWidget? m_boss;
    private uint m_effect;

    protected override bool IsRed => JiangHuBossDataMgr.IsOpen && JiangHuBossDataMgr.Instance.IsHaveRedPoint();

    protected override int[] Events => [ICommUI_Event.OnActivityOpenChg, IJiangHuUI_Event.UpdateShowMonsterData];

    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowJiangHuBossPage();

    protected override void Refresh()
    {
        base.Refresh();
        Show(IsFuncOpen);
        var (boss, effect) = (JiangHuBossDataMgr.IsOpen ? JiangHuBossDataMgr.Instance.Boss : null, JiangHuBossDataMgr.Instance.Stage?.SceneEffect ?? 0);
        m_boss?.Show(boss is not null);
        if (boss is null) return;
        // The figure is made when a boss first appears and then kept; without a boss it is only
        // hidden.
        m_boss ??= CreateFigure<JiangHuUIMonsterActorWidget>();
        m_boss.ShowActor(boss.ModelID, null);
        m_boss.ChangeScale(c_bossScale);
        m_boss.SetCallBack(Open);
        // The last effect is remembered so that a refresh with the same one doesn't start it
        // again.
        if (effect != m_effect) m_boss.ShowEffect(m_effect = effect);
    }
}
