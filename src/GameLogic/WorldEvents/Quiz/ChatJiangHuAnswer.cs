/*
 * Draws the quiz inside the chat from the state in JiangHuAnswerDataMgr. UpdateUI redraws the
 * whole panel when the channel, the fold or the question data changes, and sets up one
 * ChatJiangHuAnswerItem per answer. A click on an answer only sends it; the marks for right and
 * wrong follow from the stored progress at a later redraw.
 */
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Quiz panel in the chat: the question and its answers, which can be folded away. It shows only in the channel of the quiz.</summary>
public sealed class ChatJiangHuAnswer : UIWindowWidget
{
    private const float c_previewHeight = 64, c_foldedHeight = 186, c_fullHeight = 360;

    [Child] private RowList<ChatJiangHuAnswerItem> m_options;
    [Child] private TimeLeftLabel m_time;
    private ZorText m_textTopic, m_textAnswer, m_textNowNum, m_textNowScore, m_textAllScore;
    private SceneObject m_goAnswer, m_goTitleAnswer;
    private Button m_btnUnfold;
    private bool m_isInChannel, m_isFold;

    /// <summary>
    /// A hidden panel takes up no height, whatever size it had before.
    /// </summary>
    public float Height => Visible ? transform.SizeDelta.Y : 0;

    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    public void Init(bool isInChannel)
    {
        m_isInChannel = isInChannel;
        UpdateUI();
    }

    public void Fold(bool isFold)
    {
        m_isFold = isFold;
        UpdateUI();
    }

    protected override void BindMemberProperty() => m_btnUnfold.Clicked.Add(() => Fold(!m_isFold));

    protected override void RegisterEvent() => AddUIEvent(IJiangHuAnswerUI_Event.UpdateQuestionData, UpdateUI);

    private void UpdateUI()
    {
        // The panel is shown or hidden first, because the rest is skipped while it is hidden.
        Show(m_isInChannel && Quiz.Moment.Phase != QuizPhase.Closed);
        if (!Visible)
            return;

        // The question may be null although the quiz is not closed; then only the time is left to
        // show.
        var question = Quiz.Question;
        JiangHuAnswerUI.ShowTime(m_time);
        m_textTopic.Text = question is null ? "" : G.R(TextDefine.ID_LABEL_QUIZ_ABOUT, Quiz.Topic);
        m_textAnswer.Text = question?.QuestionDesc ?? "";
        var questionHeight = m_isFold ? c_foldedHeight : c_fullHeight;
        // Without a question the height is 64, even if the panel is folded; with one it is 186
        // folded and 360 open.
        transform.SizeDelta = transform.SizeDelta with { Y = question is null ? c_previewHeight : questionHeight };
        m_goAnswer.SetActive(question is not null && !m_isFold);
        m_goTitleAnswer.SetActive(question is not null);
        m_btnUnfold.SceneObject.SetActive(question is not null);
        m_btnUnfold.Transform.LocalEuler = new(0, 0, m_isFold ? -90 : 90);
        if (question is null)
            return;

        m_textNowNum.Text = G.R(TextDefine.ID_LABEL_QUIZ_RIGHT_OF, Quiz.Progress.CorrectCnt, Quiz.QuestionCount);
        m_textNowScore.Text = G.R(TextDefine.ID_LABEL_QUIZ_GAINS, question.CorrectScore, question.WrongScore);
        m_textAllScore.Text = G.R(TextDefine.ID_LABEL_QUIZ_SCORE, Quiz.Progress.Score);
        // Folding hides the answers by their parent object, yet they are still filled, so
        // unfolding shows the current ones.
        m_options.SetItems(Enumerable.Range(0, question.Option.Length), (item, index) => item.Init(question, index));
    }
}

/// <summary>One of a question's answers.</summary>
public sealed class ChatJiangHuAnswerItem : UIEventItem<ChatJiangHuAnswerItem>
{
    private ZorText m_textResult;
    private SceneObject m_goCorrect, m_goError;

    public void Init(JiangHuQuizQuestionConfig question, int index)
    {
        var progress = JiangHuAnswerDataMgr.Instance.Progress;
        // LatestOption may belong to an earlier question, so it counts only if the ids match.
        var isAnswered = progress.LatestQuestionID == question.QuestionID;
        // CorrectOption runs parallel to Option, with 1 for a right answer.
        var isRight = question.CorrectOption[index] == 1;
        var isChosen = isAnswered && progress.LatestOption == index;
        // The letter's text id is found by adding the index, so the ids from ID_LABEL_QUIZ_A on
        // must follow each other in the order of the answers.
        m_textResult.Text = G.R(TextDefine.ID_LABEL_QUIZ_A + index) + question.Option[index];
        m_textResult.Color = isChosen ? Color.White : UICommonCfg.ParseColor("3e3939");
        UICommonCfg.SetSprite(gameObject.Get<Image>(), isChosen ? "panel_tip" : "panel_inset");
        // Once answered, right answers are marked even if not chosen. If 2 is right and the player
        // chose 0, row 2 gets the correct mark, row 0 the error mark, and the others none.
        m_goCorrect.SetActive(isAnswered && isRight);
        m_goError.SetActive(isChosen && !isRight);
        BindClickEvent(_ =>
        {
            // The value is the one from this Init, so a row takes clicks until a redraw finds the
            // question answered.
            if (!isAnswered)
                JiangHuAnswerNetMgr.Instance.ReqJiangHuQuizAnswer(question.QuestionID, (uint)index);
        });
    }
}
