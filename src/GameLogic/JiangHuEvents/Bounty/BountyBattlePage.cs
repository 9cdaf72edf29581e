/*
 * Runs the panel that bounty battles share. Binding requests the ranking, and events then refresh
 * the rank text, hide the task bar while a boss has his own, and point arrows at a new wave. On a
 * steady beat OnUpdate asks the subclass's Look for progress and goal, and feeds the bar, the hint
 * and the goal arrow with them. The same beat renews the countdown and ages the wave arrows.
 */
using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>What the battles of both bounties show: how far the task is, the best times, and where the next wave comes from.</summary>
public abstract class BountyBattlePage : UIWindowWidget
{
    /// <summary>
    /// Both the pause between two updates and the time that each update takes from the wave arrows,
    /// so the two stay in step.
    /// </summary>
    private const float c_beat = 0.1f;
    private const int c_shownRanks = 6;
    private const net.CSRankIDCommonList c_board = net.CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_BIAO;

    private readonly List<CommonArrowItem> m_waveArrows = [];
    [Child] private CommonArrowItem m_itemGoalArrow;
    private Slider m_sliderTask;
    private ZorText m_textRanks, m_textHint, m_textCountdown;
    private Button m_btnRankDown;
    private SceneObject m_itemArrow;
    private float m_nextBeat;

    protected abstract TextDefine Hint { get; }

    private static BattleLevelLogic? Level => BattleCoreSys.Instance.GetCurrCtrlEntity()?.Context.logic;

    /// <returns>How much is done, from 0 to 1, and where the hero should go if he is too far from it.</returns>
    protected abstract (float Done, TSVector2? Goal) Look(BattleLevelLogic level, TSVector2 hero);

    protected override void BindMemberProperty()
    {
        m_textHint.Text = G.R(Hint);
        m_btnRankDown.Clicked.Add(() => m_textRanks.SetActive(!m_textRanks.SceneObject.ActiveSelf));
        if (GameClient.Instance.IsEntered) PlayerRankNetMgr.Instance.PlayerRankReq(c_board, c_shownRanks, isWait: false);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<LevelMonsterWaveParam>(IBattleLogic_Event.ShowMonsterWaveInfo, PointAtWave);
        AddUIEvent<bool, bool>(IBattleLogic_Event.ShowBossHpBar, (isBoss, _) => m_sliderTask.SceneObject.SetActive(!isBoss));
        WatchUIEvents(
            () => m_textRanks.Text = string.Join('\n', PlayerRankDataMgr.Instance.GetCurTypeRankList(c_board).Take(c_shownRanks)
                .Select(static (entry, i) => $"{i + 1}. {entry.BaseData.RoleName}  {RankTexts.Value(c_board, entry)}")),
            IPlayerRankUI_Event.OnPlayerRankChanged);
    }

    protected override void OnUpdate()
    {
        // The next beat is not set while there is no level, so the first frame with one updates at
        // once. A level also implies a controlled entity, which the lines below rely on.
        if (GameTime.time < m_nextBeat || Level is not { } level) return;
        m_nextBeat = GameTime.time + c_beat;
        var (done, goal) = Look(level, BattleCoreSys.Instance.GetCurrCtrlEntity()!.transform.position2d);
        m_sliderTask.Value = done;
        m_textHint.SetActive(goal is not null);
        if (goal is { } place) m_itemGoalArrow.InitPos(place.x.AsFloat(), place.y.AsFloat());
        else m_itemGoalArrow.Free();
        var left = (int)level.GetCurBattleLimitTime().AsFloat();
        // With a limit of 30 the text stays empty at 31 seconds and shows "30" at 30. Fractions
        // are cut off, so the last 0.9 seconds show nothing.
        m_textCountdown.Text = left > 0 && left <= BountyConfigMgr.Instance.GetEscortCarFuncParam(ResDef.JiangHuRewardFuncID.JIANGHUBATTLECOUNTDOWNTIME) ? $"{left}" : "";
        foreach (var arrow in m_waveArrows)
        {
            arrow.UpdateLeftTime(c_beat);
            if (arrow.GetLeftTime() > 0) arrow.UpdatePos();
            else arrow.Free();
        }
    }

    private void PointAtWave(LevelMonsterWaveParam wave)
    {
        if (Level is not { } level) return;
        var rows = BountyConfigMgr.Instance.GetArrowConfigs(LevelCfgMgr.Instance.GetLevelWaves(level.LevelID, wave.waveID)?.ArrowID ?? 0);
        var car = level.GetCurEscortCarPosition();
        // The arrows must match the rows in number before they are paired, because Zip stops at
        // the shorter list.
        AdjustIconNum(m_waveArrows, rows.Count, transform, m_itemArrow);
        foreach (var (arrow, row) in m_waveArrows.Zip(rows))
        {
            arrow.InitData(0, row.ArrowId, row.LeftTime);
            // The row's position is an offset from the car. The car's position has three axes, so
            // its z is the second one on the map.
            arrow.InitPos(car.x.AsFloat() + row.ArrowPos.X, car.z.AsFloat() + row.ArrowPos.Y);
        }
    }
}
