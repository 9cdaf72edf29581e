using Engine;

namespace Q9Game;

/// <summary>Whether the player has a team, or waits for somebody whom he has invited.</summary>
public enum TeamUIState
{
    None = 0,
    NotWaiting = 1,

    /// <summary>An invitation hasn't been answered yet.</summary>
    Waiting = 2,
    haveTeam = 3,
}

/// <summary>The seats of the team on a level's page, the captain's first. A tap on an empty seat opens the list of players to invite.</summary>
public sealed class LevelPageMakeTeamUI : UIWindowWidget
{
    /// <summary>Spacing of two seats. Three stand side by side.</summary>
    public const float PairGap = 24;

    /// <summary>Scale of two seats on the story's page, where they stand in the hero's place.</summary>
    private const float c_pairScale = 1.1f;

    private readonly List<InvitePlayerItem> m_seats = [];
    private Transform m_tfSeats;
    private SceneObject m_itemSeat, m_goExtraAward;
    private ZorText m_textExtraAward;
    private GameTimer? m_gameTimer;
    private TeamUIState m_state;
    private int m_seatCount = 2;

    /// <summary>Whether it is on the god tree's page, where nobody can be invited while the tree is closed.</summary>
    public bool IsAtGodTree { get; set; }

    private static TeamSys Team => TeamSys.Instance;

    private static TeamUIState State => Team.IsInTeam() ? TeamUIState.haveTeam : Team.GetMaxWaitingTime() < 1 ? TeamUIState.NotWaiting : TeamUIState.Waiting;

    /// <param name="count">Number of seats, including the player's.</param>
    public void SetSeatCount(int count)
    {
        m_seatCount = count;
        Refresh();
    }

    protected override void RegisterEvent() => WatchUIEvents(Refresh,
    [
        ITeamLogic_Event.OnTeamInfoChange, ITeamLogic_Event.OnInviteTimeChange, IActorLogicEvent_Event.OnMainPlayerNameChange,
        IActorLogicEvent_Event.OnMainPlayerEquipChange, IActorLogicEvent_Event.OnMainPlayerChangeSex, IActorLogicEvent_Event.OnMainPlayerFightValChange,
        IHeadSettingUI_Event.UpdateHeadInfo,
        IFashionUI_Event.UpdateFashionData, IWingUI_Event.OnWingStateChange, IHorseLogic_Event.OnHorseRideStateChange, IFaBaoNewUI_Event.FaBaoDataChange,
    ]);

    protected override void OnCreate()
    {
        Refresh();
        GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(LevelPageMakeTeamUI), 1, () =>
        {
            if (State != m_state)
                Refresh();
        });
    }

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);

    private void Refresh()
    {
        m_state = State;
        m_goExtraAward.SetActive(Team.CanGetExtraAward() && !IsAtGodTree);
        m_textExtraAward.Text = TeamLevel.DescribeExtraAward(TextDefine.ID_TIPS_TEAM_MAINPAGE_EXTRA_AWARD_TIPS);
        var (own, mates) = Team.GetSeats(m_seatCount);
        AdjustIconNum(m_seats, mates.Length, m_tfSeats, m_itemSeat);
        var isPair = m_seats.Count <= 2;
        m_tfSeats.Get<LineLayout>()!.Spacing = isPair ? PairGap : 0;
        m_tfSeats.LocalScale = new(isPair && !IsAtGodTree ? c_pairScale : 1);
        for (var i = 0; i < m_seats.Count; i++)
        {
            m_seats[i].IsAtGodTree = IsAtGodTree;
            if (i == own)
                m_seats[i].ShowSelf();
            else
                m_seats[i].RefreshTeammate(m_state, mates[i]);
        }
    }
}
