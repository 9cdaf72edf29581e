using Engine;
using net;

namespace Q9Game;

/// <summary>Shows the start of the next quiz or the state of the current one, with its best players.</summary>
public sealed class JiangHuAnswerUI() : ActivityWindow(null, TextDefine.ID_LABEL_QUIZ_RULES)
{
    private const CSRankIDCommonList c_board = CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_QUIZ;

    /// <summary>Id of the title that the best player of a quiz gets.</summary>
    private const uint c_firstTitle = 5051;

    [Child] private RankPodium m_podium;
    private Button m_btnStart, m_btnRank;
    private SceneObject m_goNoOpen;
    private bool m_hasAskedRanks;

    protected override int[] Events => [IJiangHuAnswerUI_Event.UpdateQuestionData, IPlayerRankUI_Event.OnPlayerRankChanged];

    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    /// <summary>Counts down to the end of the preview or of the question, or to the next quiz.</summary>
    public static void ShowTime(TimeLeftLabel label)
    {
        var end = Quiz.Moment.Phase == QuizPhase.Closed ? Quiz.NextOpenTime : Quiz.Moment.End;
        label.CountTo(end, static left => Quiz.Moment.Phase switch
        {
            QuizPhase.Answering => G.R(TextDefine.ID_LABEL_QUIZ_QUESTION, JiangHuAnswerDataMgr.FormatMinSec(left), Quiz.Moment.Number, Quiz.QuestionCount),
            QuizPhase.Closed => G.R(TextDefine.ID_LABEL_QUIZ_BEGINS_IN, JiangHuAnswerDataMgr.FormatHourMinSec(left)),
            _ => G.R(TextDefine.ID_LABEL_QUIZ_BEGINS_IN, JiangHuAnswerDataMgr.FormatMinSec(left)),
        });
    }

    public override bool IsSpecialAlphaUI() => true;

    protected override void BindMemberProperty()
    {
        m_btnRank.Clicked.Add(static () => GameEvent.Get<ICrossServerAllRankUI>().ShowPlayerRankUI((int)c_board, canChangeType: true));
        m_btnStart.Clicked.Add(() =>
        {
            JiangHuAnswerDataMgr.OpenQuizChat();
            Close();
        });
    }

    protected override void OnUpdate() => Quiz.RequestNextOpenTime();

    protected override void Refresh()
    {
        m_btnStart.Enable(Quiz.Moment.Phase != QuizPhase.Closed);
        m_banner.Line = m_btnStart.Interactable ? G.R(TextDefine.ID_LABEL_QUIZ_TOPIC, Quiz.Topic) : G.R(TextDefine.ID_LABEL_QUIZ_RESTS);
        ShowTime(m_banner.TimeLeft);
        m_podium.Show(m_btnStart.Interactable);
        m_goNoOpen.SetActive(!m_btnStart.Interactable);
        m_podium.ShowTop(c_board, c_firstTitle);
        if (m_btnStart.Interactable)
            AskRanks();
    }

    /// <summary>Asks for the best players once a quiz runs. Before, the server still has those of the last one.</summary>
    private void AskRanks()
    {
        if (m_hasAskedRanks || DataCenterSys.Instance.m_curPlayerData is null)
            return;

        m_hasAskedRanks = true;
        PlayerRankNetMgr.Instance.PlayerRankReq(c_board, RankPodium.Places);
    }
}
