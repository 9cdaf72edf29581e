using ResDef;

namespace Q9Game;

/// <summary>
/// The boss's building on the world map. During the event he stands in front of it, in an effect that depends on the stage that all players of the server
/// have reached together.
/// </summary>
public sealed class JiangHuBossItem : JiangHuSpecialItemBase
{
    private const float c_bossScale = 1.45f;
    private const uint c_closedEffect = 230;

    private JiangHuUIMonsterActorWidget? m_boss;
    private JiangHuBossMist? m_mist;
    private uint m_effect;

    protected override bool IsRed => JiangHuBossDataMgr.IsOpen && JiangHuBossDataMgr.Instance.IsHaveRedPoint();

    protected override int[] Events => [ICommUI_Event.OnActivityOpenChg, IJiangHuUI_Event.UpdateShowMonsterData];

    protected override void Open() => GameEvent.Get<IJiangHuUI>().ShowJiangHuBossPage();

    protected override void Refresh()
    {
        base.Refresh();
        Show(IsFuncOpen);
        var isOpen = JiangHuBossDataMgr.IsOpen;
        var data = JiangHuBossDataMgr.Instance;
        if (isOpen)
            ShowMist(data.Stage?.SceneEffect ?? 0, data.Stage?.SceneEft_x ?? 0, data.Stage?.SceneEft_y ?? 0);
        else
            ShowMist(c_closedEffect, 0, 0);

        ShowBoss(isOpen ? data.Boss : null);
    }

    private void ShowMist(uint effect, float x, float y)
    {
        m_mist ??= CreateFigure<JiangHuBossMist>();
        m_mist.transform.AnchoredPosition = new(x, y);
        if (effect != m_effect)
            m_mist.ShowEffect(m_effect = effect);
    }

    private void ShowBoss(JiangHuBossConfig? boss)
    {
        m_boss?.Show(boss is not null);
        if (boss is null)
            return;

        m_boss ??= CreateFigure<JiangHuUIMonsterActorWidget>();
        m_boss.ShowActor(boss.ModelID, cfg: null);
        m_boss.ChangeScale(c_bossScale * (ModelConfigMgr.Instance.GetModelConfig(boss.ModelID)?.UIScale ?? 1));
        m_boss.SetCallBack(Open);
    }
}

/// <summary>An effect that is sorted among the figures of the world map.</summary>
public sealed class JiangHuBossMist : JiangHuUIFigure
{
    protected override void OnCreate() => SetBodyShown(false);
}
