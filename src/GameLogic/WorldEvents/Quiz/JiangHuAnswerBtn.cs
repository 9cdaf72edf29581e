namespace Q9Game;

/// <summary>Button that opens the quiz in the chat. It shows only while questions are asked.</summary>
public sealed class JiangHuAnswerBtn : UIEventItem<JiangHuAnswerBtn>
{
    private ZorText m_textQuiz;

    protected override void BindMemberProperty() => BindClickEvent(static _ => JiangHuAnswerDataMgr.OpenQuizChat());

    protected override void RegisterEvent() => AddUIEvent(IJiangHuAnswerUI_Event.UpdateQuestionData, Refresh);

    protected override void OnFirstVisible() => Refresh();

    private void Refresh()
    {
        var quiz = JiangHuAnswerDataMgr.Instance;
        Show(quiz.Moment.Phase == QuizPhase.Answering);
        m_textQuiz.Text = G.R(TextDefine.ID_LABEL_QUIZ_PROGRESS, quiz.Moment.Number, quiz.QuestionCount);
    }
}
