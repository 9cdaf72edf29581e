/*
 * Shows over a grotto battle which special event is running or coming, with its icons and a
 * countdown. Refresh works everything out from the current wave and the battle's clock. It runs on
 * creation, on each wave message and on a loop timer, which must be destroyed together with the
 * widget.
 */
using Engine;

namespace Q9Game;

/// <summary>Overlay of a battle in the grotto: the current or next special event, with a countdown.</summary>
public sealed class BattleMysticalGrottoMainPage : UIWindowWidget
{
    private readonly List<StarItem> m_waveItems = [];
    private ZorText m_textTitle, m_textTime;
    private SceneObject m_goTitle, m_itemWave;
    private Transform m_tfWaveLayout;
    private GameTimer? m_leftTimeTimer;
    /// <summary>
    /// Starts at 1 so that an event of the first wave shows before any wave message has come.
    /// </summary>
    private int m_curWave = 1;

    private static uint LevelId => BattleSys.Instance.m_curLevelCfg?.LevelID ?? 0;

    protected override void RegisterEvent() => AddUIEvent<BattleCore.LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, wave =>
    {
        m_curWave = (int)wave.waveID;
        Refresh();
    });

    protected override void OnCreate()
    {
        Refresh();
        GameTimerMgr.Instance.CreateLoopTimer(ref m_leftTimeTimer, nameof(BattleMysticalGrottoMainPage), 1, Refresh);
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_leftTimeTimer);

    private void Refresh()
    {
        var events = MysticalGrottoConfigMgr.Instance.GetMysticalGrottoEventConfigList(LevelId);
        // Picks the last row that has begun, which is the latest event as long as the rows are
        // ordered by StartWave. The null check below comes before events[^1], which would throw on
        // an empty list.
        var happening = events.FindLast(row => row.StartWave <= m_curWave);

        // After the last event there is none to announce.
        m_goTitle.SetActive(happening is not null && (happening != events[^1] || m_curWave <= happening.IconFinishWave));
        m_textTime.SetActive(false);
        if (happening is null)
            return;

        // With StartWave 5, CountDownWave 8 and IconFinishWave 10, waves 5 to 7 count down while
        // time is left, 8 and 9 show the event as current, and from 10 on it is over. If it is the
        // last event, the title still shows in wave 10 and is hidden from 11.
        var isOver = m_curWave >= happening.IconFinishWave;
        // A wave without config counts as time 0, which leaves nothing to count down.
        var begins = LevelCfgMgr.Instance.GetLevelWaves(LevelId, (uint)happening.CountDownWave)?.TriggerTime ?? 0;
        var left = begins - BattleSys.Instance.LogicVisual.GetRefreshMonsterTime();
        var isComing = !isOver && m_curWave < happening.CountDownWave && left > 0;
        m_textTitle.Text = G.R(isOver ? TextDefine.ID_LABEL_MYSTICALGROTTO_UNKNOW_EVENT
            : isComing ? TextDefine.ID_LABEL_MYSTICALGROTTO_SPECIAL_EVENT
            : TextDefine.ID_LABEL_MYSTICALGROTTO_CURRENT_EVENT);
        m_textTime.SetActive(isComing);
        // Rounding up keeps the countdown from showing 0 while it is visible: 0.2 left still reads
        // as 1.
        m_textTime.Text = TimeUtil.GetFormatTimeAuto((int)MathF.Ceiling(left), " : ");
        var icons = Array.FindAll(happening.EventIcon, icon => !isOver && !string.IsNullOrEmpty(icon));
        // The items must match the icons before the loop, since Zip stops at the shorter list. An
        // event that is over has no icons left.
        AdjustIconNum(m_waveItems, icons.Length, m_tfWaveLayout, m_itemWave);
        foreach (var (item, icon) in m_waveItems.Zip(icons))
            item.SetSprite(icon);
    }
}
