/*
 * Shows the podium of one cross-server leaderboard with a like button for each place. Init sets
 * the type, draws what is cached and requests the first three ranks. Events for new ranks or a new
 * count of likes call Refresh, which reads everything again from PlayerRankDataMgr. A like goes
 * out through PlayerRankNetMgr, whose reply handler requests the ranks again, so the numbers shown
 * come from the server.
 */
using Engine;
using net;

namespace Q9Game;

/// <summary>The top three of a cross-server leaderboard. The player can like them a few times a day.</summary>
public sealed class CrossServerRankUI : UIWindow
{
    /// <summary>Index of the parameter that holds the number of likes.</summary>
    private const int c_likesParam = 1;

    private const float c_likeCooldown = 0.4f; // seconds
    [Child] private RankPodium m_podium;
    [Child("bkg/title/m_textTitle")] private ZorText m_textTitle;
    private ZorText m_textLeft, m_textLikes1, m_textLikes2, m_textLikes3;
    private Button m_btnRule, m_btnAll, m_btnLike1, m_btnLike2, m_btnLike3;
    private SceneObject m_goRed;
    private CSRankIDCommonList m_type;
    /// <summary>
    /// Time of the last like sent, on the clock of realtimeSinceStartup.
    /// </summary>
    private float m_lastLikeTime;

    private static PlayerRankDataMgr Data => PlayerRankDataMgr.Instance;

    /// <summary>
    /// The index is the place, 0 for rank 1, and matches the index in the list of entries.
    /// </summary>
    private (Button Button, ZorText Count)[] Likes => [(m_btnLike1, m_textLikes1), (m_btnLike2, m_textLikes2), (m_btnLike3, m_textLikes3)];

    public override ModalType GetModalType() => ModalType.NormalType;

    public void Init(CSRankIDCommonList type)
    {
        m_type = type;
        m_textTitle.Text = RankConfigMgr.Instance.GetRankCfgById(type)?.RankSubName ?? "";

        // The other leaderboards have no rules to tell.
        m_btnRule.SceneObject.SetActive(type == CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_WEALTH);
        // Draws the cached entries at once; the reply to the request below triggers another
        // Refresh.
        Refresh();
        PlayerRankNetMgr.Instance.PlayerRankReq(type, RankPodium.Places);
    }

    protected override void BindMemberProperty()
    {
        // The handlers read m_type at the click, so they follow the type that Init set last.
        m_btnRule.Clicked.Add(() => UISys.Mgr.ShowWindowAsync<CommonRuleUI>(window => window.InitRankRule((int)m_type)));
        m_btnAll.Clicked.Add(() => GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)m_type, canChangeType: true));
        foreach (var (place, like) in Likes.Index())
            like.Button.Clicked.Add(() => OnClickLikeBtn(place));
    }

    protected override void RegisterEvent() =>
        WatchUIEvents(Refresh, IPlayerRankUI_Event.OnPlayerRankChanged, ICrossServerPlayerRankUI_Event.TodayCrossSvrLikeNumChange);

    private void Refresh()
    {
        var entries = Data.GetCurTypeRankList(m_type);
        var left = Data.GetTodayLeftCrossSvrLikeNum((int)m_type);
        m_podium.ShowTop(m_type);
        m_textLeft.Text = G.R(TextDefine.ID_LABEL_RANK_LIKES_LEFT, left);
        m_goRed.SetActive(left > 0);
        foreach (var (place, like) in Likes.Index())
        {
            // With two entries, the buttons of places 0 and 1 show and the third is hidden.
            like.Button.SceneObject.SetActive(place < entries.Count);
            // Empty without an entry, but 0 if the entry's SpecParam is too short.
            like.Count.Text = $"{entries.ElementAtOrDefault(place)?.SpecParam.ElementAtOrDefault(c_likesParam)}";
        }
    }

    private void OnClickLikeBtn(int place)
    {
        // After a like at 10.0 s, a tap at 10.3 s is ignored and one at 10.5 s counts. Taps that
        // only show the tip don't start this wait.
        if (GameTime.realtimeSinceStartup - m_lastLikeTime < c_likeCooldown)
            return;

        if (Data.IsLimitUpCressSvrLike((int)m_type))
        {
            UISys.Mgr.ShowTipMsg(TextDefine.ID_LABEL_PVP_LIKE_CNT_MAX);
        }
        else if (Data.GetCurTypeRankList(m_type).ElementAtOrDefault(place) is { } entry)
        {
            m_lastLikeTime = GameTime.realtimeSinceStartup;
            // The likes left aren't lowered here; they change when the server sends the new count.
            PlayerRankNetMgr.Instance.CrossServerPlayerRankLikeReq(m_type, entry.BaseData.RoleID);
        }
    }
}
