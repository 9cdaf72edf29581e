using net;
using ResDef;

namespace Q9Game;

/// <summary>Phases of a quiz: after the preview, questions are asked until it closes.</summary>
public enum QuizPhase
{
    Closed,
    Preview,
    Answering,
}

/// <summary>State of a quiz at a given time.</summary>
/// <param name="Number">Number of the question, from 1; 0 for none.</param>
/// <param name="End">When the preview or the question is over.</param>
public readonly record struct QuizMoment(QuizPhase Phase, int Number = 0, long End = 0)
{
    public static QuizMoment At(long now, long openTime, int preview, int limit, int questions)
    {
        var start = openTime + preview;
        if (now < openTime || now >= start + (questions * limit))
            return default;

        if (now <= start)
            return new(QuizPhase.Preview, 0, start);

        var number = (int)((now - start) / limit) + 1;
        return new(QuizPhase.Answering, number, start + (number * limit));
    }
}

/// <summary>The quiz: its questions, the player's score, and the current state, which follows from the server's time.</summary>
public sealed class JiangHuAnswerDataMgr : DataCenterModule<JiangHuAnswerDataMgr>
{
    /// <summary>Most requests for the next start in a row, and the seconds between them.</summary>
    private const int c_maxTries = 4, c_tryPause = 3;

    private readonly ResDictionary2<uint, uint, JiangHuQuizQuestionConfig> m_questions = new(static cfg => cfg.QuestionLibID, static cfg => cfg.QuestionID);
    private readonly ResDictionary<uint, JiangHuQuizQuestionLibConfig> m_topics = new(static cfg => cfg.QuestionLibID);
    private readonly ResDictionary<uint, JiangHuQuizParamConfig> m_params = new(static cfg => cfg.FuncID);
    private CSNotifyJiangHuQuizQuestionData? m_quiz;
    private uint m_nextOpenTime;
    private int m_lastUpdateTime, m_tries, m_nextTry;

    public QuizMoment Moment { get; private set; }

    public CSNotifyJiangHuQuizData Progress { get; private set; } = new();

    /// <summary>Start of the next quiz. Until the server has answered <see cref="RequestNextOpenTime"/>, that of the last known one.</summary>
    public uint NextOpenTime => m_nextOpenTime != 0 ? m_nextOpenTime : m_quiz?.OpenTime ?? 0;

    public int QuestionCount => m_quiz?.QuestionCnt ?? 0;

    public string Topic => m_topics.Data.GetValueOrDefault(m_quiz?.QuestionLibID ?? 0)?.Name ?? "";

    public JiangHuQuizQuestionConfig? Question =>
        Moment.Number > 0 && m_questions.TryGetValue(m_quiz!.QuestionLibID, m_quiz.QuestionList[Moment.Number - 1], out var cfg) ? cfg : null;

    private static bool IsOpen =>
        FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU) && FuncOpenMgr.Instance.CheckFuncOpen(FuncType.FUNC_TYPE_JIANGHU_QUIZ)
        && ActivityDataMgr.Instance.IsActivtyOpenAndDelay(ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ);

    public static string FormatMinSec(int seconds) => TimeUtil.GetFormatTime(seconds, FormatTimeType.MinSecType, " : ");

    public static string FormatHourMinSec(int seconds) =>
        G.R(TextDefine.ID_LABEL_HOURS_MINUTES_SECONDS, $"{seconds / TimeUtil.HourSeconds:00}", $"{seconds / 60 % 60:00}", $"{seconds % 60:00}");

    public static void OpenQuizChat() => ChatUI.Open(new(CS_CHAT_TYPE.CS_CHAT_GLOBAL));

    public override void Init() => GameEvent.AddListener<int, uint>(IWelfareUI_Event.UpdateActiveNextOpenTime, (activity, time) =>
    {
        if (activity != (int)ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ)
            return;

        m_nextOpenTime = time;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    });

    public override void OnRoleLogout()
    {
        m_quiz = null;
        Progress = new();
        Moment = default;
        m_nextOpenTime = 0;
        m_tries = 0;
        m_nextTry = 0;
    }

    public override void OnUpdate()
    {
        if (m_quiz is null || m_lastUpdateTime == TimeUtil.GetServerSeconds())
            return;

        m_lastUpdateTime = TimeUtil.GetServerSeconds();
        var moment = GetMoment(m_quiz);
        if (moment != Moment)
            SetMoment(moment);
    }

    /// <summary>Asks the server for the start of the next quiz while that isn't known, at most four times in a row. Can be called each frame.</summary>
    public void RequestNextOpenTime()
    {
        var now = TimeUtil.GetServerSeconds();
        if (Moment.Phase != QuizPhase.Closed || m_nextOpenTime > now)
        {
            m_tries = 0;
        }
        else if (m_tries < c_maxTries && now >= m_nextTry && GameClient.Instance.IsEntered)
        {
            m_tries++;
            m_nextTry = now + c_tryPause;
            WelfareNetMgr.Instance.ReqGetActiveNextOpenTime((int)ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ);
        }
    }

    public void UpdateQuizQuestionData(CSNotifyJiangHuQuizQuestionData quiz)
    {
        m_quiz = quiz;
        m_lastUpdateTime = TimeUtil.GetServerSeconds();
        SetMoment(GetMoment(quiz));
    }

    public void UpdateQuestionData(CSNotifyJiangHuQuizData progress)
    {
        Progress = progress;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    }

    private QuizMoment GetMoment(CSNotifyJiangHuQuizQuestionData quiz)
    {
        var preview = GetParam(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_PREVIEW_TIME);
        var limit = GetParam(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_QUESTION_TIME_LIMIT);
        return IsOpen ? QuizMoment.At(m_lastUpdateTime, quiz.OpenTime, preview, limit, quiz.QuestionCnt) : default;
    }

    private void SetMoment(QuizMoment moment)
    {
        Moment = moment;
        GameEvent.Get<IJiangHuAnswerUI>().UpdateQuestionData();
    }

    private int GetParam(JiangHuQuizParam id) => (int)(m_params.Data.GetValueOrDefault((uint)id)?.Param ?? 0);
}
