/*
 * Runs the quiz by the server's clock. A push of questions sets m_quiz, and OnUpdate checks once a
 * second which QuizMoment applies and raises UpdateQuestionData only when it has changed. Question
 * and Topic are looked up from the current quiz whenever they are read, so the UI needs no copy.
 * The player's progress and the next opening time come separately and raise the same event.
 */
using net;
using ResDef;

namespace Q9Game;

/// <summary>
/// Closed must stay first: default(QuizMoment) is used for a quiz that isn't running.
/// </summary>
public enum QuizPhase
{
    Closed,
    Preview,
    Answering,
}

/// <summary>Where a quiz stands at one moment.</summary>
/// <param name="Number">Of the question, from 1.</param>
/// <param name="End">When the preview or the question is over.</param>
public readonly record struct QuizMoment(QuizPhase Phase, int Number = 0, long End = 0)
{
    /// <summary>
    /// Take an opening at 1000, a preview of 30 and five questions of 10 seconds. The preview lasts
    /// through 1030, 1031 gives question 1 with its end at 1040, 1040 gives question 2, and from
    /// 1080 on the quiz is closed. With a limit of 0 the first test already closes the quiz at its
    /// start, so the division is never reached.
    /// </summary>
    public static QuizMoment At(long now, long openTime, int preview, int limit, int questions)
    {
        var start = openTime + preview;
        if (now < openTime || now >= start + (questions * limit)) return default;
        if (now <= start) return new(QuizPhase.Preview, 0, start);
        var number = (int)((now - start) / limit) + 1;
        return new(QuizPhase.Answering, number, start + (number * limit));
    }
}

/// <summary>The quiz: its questions, the player's score, and the clock by which it goes on.</summary>
public sealed class JiangHuAnswerDataMgr : DataCenterModule<JiangHuAnswerDataMgr>
{
    private readonly ResDictionary2<uint, uint, JiangHuQuizQuestionConfig> m_questions = new(static cfg => cfg.QuestionLibID, static cfg => cfg.QuestionID);
    private readonly ResDictionary<uint, JiangHuQuizQuestionLibConfig> m_topics = new(static cfg => cfg.QuestionLibID);
    private readonly ResDictionary<uint, JiangHuQuizParamConfig> m_params = new(static cfg => cfg.FuncID);
    private CSNotifyJiangHuQuizQuestionData? m_quiz;
    /// <summary>
    /// The server second of the last check, which keeps OnUpdate from repeating it in each frame.
    /// </summary>
    private int m_lookedAt;

    public QuizMoment Moment { get; private set; }

    public CSNotifyJiangHuQuizData Progress { get; private set; } = new();

    /// <summary>0 until the server has said.</summary>
    public uint NextOpenTime { get; private set; }

    public int QuestionCount => m_quiz?.QuestionCnt ?? 0;

    public string Topic => m_topics.Data.GetValueOrDefault(m_quiz?.QuestionLibID ?? 0)?.Name ?? "";

    /// <summary>
    /// Numbers count from 1 and the list from 0. A number above 0 comes only from a loaded quiz,
    /// and m_quiz and Moment are reset together, so m_quiz isn't null here.
    /// </summary>
    public JiangHuQuizQuestionConfig? Question =>
        Moment.Number > 0 && m_questions.TryGetValue(m_quiz!.QuestionLibID, m_quiz.QuestionList[Moment.Number - 1], out var cfg) ? cfg : null;

    private static bool IsOpen =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_QUIZ) && ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ);

    /// <summary>
    /// 125 gives "02:05". Hours aren't split off, so 3600 gives "60:00".
    /// </summary>
    public static string Clock(int seconds) => $"{seconds / 60:00}:{seconds % 60:00}";

    public static void GoToChat() => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL));

    public override void Init() => GameEvent.AddListener<int, uint>(IWelfareUI_Event.UpdateActiveNextOpenTime, (activity, time) =>
    {
        if (activity != (int)ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ) return;
        NextOpenTime = time;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    });

    public override void OnRoleLogout() => (m_quiz, Progress, Moment, NextOpenTime) = (null, new(), default, 0);

    public override void OnUpdate()
    {
        if (m_quiz is null || m_lookedAt == TimeUtil.GetServerSeconds()) return;
        m_lookedAt = TimeUtil.GetServerSeconds();
        var (preview, limit) = (Param(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_PREVIEW_TIME), Param(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_QUESTION_TIME_LIMIT));
        var moment = IsOpen ? QuizMoment.At(m_lookedAt, m_quiz.OpenTime, preview, limit, m_quiz.QuestionCnt) : default;
        // Records compare by value, so the UI hears of a new phase, number or end, not of each
        // second.
        if (moment == Moment) return;
        Moment = moment;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    }

    public void UpdateQuizQuestionData(CSNotifyJiangHuQuizQuestionData quiz)
    {
        (m_quiz, m_lookedAt, Moment) = (quiz, 0, default);
        // Checks the new quiz at once. The reset of m_lookedAt is what lets this pass when the
        // same second was already checked for the old one.
        OnUpdate();
    }

    public void UpdateQuestionData(CSNotifyJiangHuQuizData progress)
    {
        Progress = progress;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    }

    /// <summary>
    /// A missing parameter counts as 0: no preview, or no time for questions, so that no question
    /// ever comes up.
    /// </summary>
    private int Param(JiangHuQuizParam id) => (int)(m_params.Data.GetValueOrDefault((uint)id)?.Param ?? 0);
}
