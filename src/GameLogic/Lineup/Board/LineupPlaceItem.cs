/*
 * Shows one slot of the board and offers the battle that its caller has chosen. Init places the
 * slot once, and RefreshData then fills it with a rank and a player, as often as the board
 * changes. The click handlers are bound once and read Rival when tapped, so they act on the player
 * shown last.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Which battle a player on the board offers: none, a fight, or a win without one.</summary>
public enum ChallengeStae
{
    /// <summary>
    /// Hides both the fight and the sweep button.
    /// </summary>
    NotChallenge,
    CanChallenge,
    CanSaoDang,
}

/// <summary>A place on the board with its player. A tap shows his lineup.</summary>
public sealed class LineupPlaceItem : UIEventItem<LineupPlaceItem>
{
    private const string c_nobody = "? ? ?", c_ownColor = "FADE7D";

    [Child] private LineupFigure m_figure;
    private Image m_imgStand;
    private ZorText m_textRank, m_textWho, m_textFight;
    private SceneObject m_goRank, m_goUnranked;
    private Button m_btnFight, m_btnSweep, m_btnSeasonBuff;
    private LineupMode m_mode = null!;

    public LineupRival? Rival { get; private set; }

    /// <summary>
    /// Here place is the slot's number, from 1, and not the player's rank: slot 2 may hold rank 57.
    /// It decides position and scale, while RefreshData picks the stand's icon by rank. Must run
    /// before RefreshData, which needs the mode.
    /// </summary>
    public void Init(LineupMode mode, int place)
    {
        m_mode = mode;
        // A slot without a configuration keeps the template's position and scale, but still has
        // its mode.
        if (mode.Tables.GetPlace(place) is not { } cfg)
            return;

        transform.AnchoredPosition = new(cfg.PosX, cfg.PosY);
        m_imgStand.Transform.LocalScale = new(cfg.MainScale);
    }

    /// <param name="rival">Null while the place is vacant.</param>
    public void RefreshData(int rank, LineupRival? rival, ChallengeStae state = ChallengeStae.NotChallenge)
    {
        Rival = rival;
        UICommonCfg.SetSprite(m_imgStand, m_mode.Tables.GetPlace(rank)?.Icon);
        m_figure.ShowRival(rival);
        // The last counted rank is included: if the table says 100, rank 100 shows its number and
        // 101 the unranked mark.
        var isRanked = rank <= m_mode.Tables[WuGuanFuncID.InitWuGuanRankCnt];
        m_textRank.Text = $"{rank}";
        m_goRank.SetActive(isRanked);
        m_goUnranked.SetActive(!isRanked);
        m_textWho.Text = rival is null ? c_nobody : rival.IsSelf ? $"<color=#{c_ownColor}>{m_mode.GetName(rival)}</color>" : m_mode.GetName(rival);
        m_textFight.Text = rival is null ? c_nobody : $"{rival.FightVal}";
        m_btnFight.SceneObject.SetActive(state == ChallengeStae.CanChallenge);
        m_btnSweep.SceneObject.SetActive(state == ChallengeStae.CanSaoDang);
        // Needs a royal battle, a real player in the slot and a buff that is set; a vacant slot
        // fails the pattern as well.
        m_btnSeasonBuff.SceneObject.SetActive(m_mode.IsRoyal && rival is { IsRobot: false } && RoyalBattleDataMgr.Instance.StarMapBuffID != 0);
    }

    protected override void BindMemberProperty()
    {
        BindClickEvent(_ =>
        {
            if (!m_mode.RefuseWhileClosed() && Rival is { } rival)
                m_mode.Windows.Open<LineupViewUI>(window => window.Init(rival));
        });
        // The buttons' handlers take Rival as present, so a state that offers a battle must come
        // with a rival.
        m_btnFight.Clicked.Add(() => m_mode.Challenge(Rival!));
        m_btnSweep.AddSingleClick(() => m_mode.Net.SaoDangReq(Rival!.RoleId));
        m_btnSeasonBuff.Clicked.Add(() => RoyalBattleBuffUI.Open(Rival!, transform));
    }
}
