using net;
using ResDef;

namespace PracticeServer;

/// <summary>Quiz (WorldEvents/Quiz). Every half hour all heroes are asked the same questions.</summary>
public sealed class QuizRules : Feature
{
    /// <summary>Seconds from the start of a quiz to that of the next.</summary>
    private const uint c_period = 1800;

    /// <summary>Accepted difference between the clocks of client and server, in seconds.</summary>
    private const uint c_clockError = 5;

    private const int c_bestBotScore = 45;

    /// <summary>Title id of the winner; those of the second and third follow.</summary>
    private const uint c_firstTitle = 5051;
    private const int c_titles = 3;

    public QuizRules()
    {
        On<CSJiangHuQuizAnswerReq, CSJiangHuQuizAnswerRes>(static (player, req, res) =>
        {
            var quiz = player.Role.Get<QuizRound>();
            Refusal.Unless(quiz.Latest != req.QuestionID, RefusalReason.DoneAlready);
            Refusal.Unless(IsAsked(quiz, quiz.Questions.IndexOf(req.QuestionID)), RefusalReason.NotYet);
            var question = Tables<JiangHuQuizQuestionConfig>.Get(row => row.QuestionLibID == quiz.Topic && row.QuestionID == req.QuestionID);
            res.IsCorrect = question.CorrectOption.ElementAtOrDefault((int)req.Option);
            quiz.Latest = req.QuestionID;
            quiz.Option = req.Option;
            quiz.Right += res.IsCorrect;
            quiz.Score += res.IsCorrect == 1 ? question.CorrectScore : question.WrongScore;
            player.Reward(res.BootyAwardList, Prize.Booty(res.IsCorrect == 1 ? question.CorrectBootyID : question.WrongBootyID));
            PushProgress(player);
        });
        On<CSGetActivityNextOpenTimeReq, CSGetActivityNextOpenTimeRes>(static (player, req, res) =>
        {
            res.ActivityType = req.ActivityType;
            if (req.ActivityType == (int)ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ)
                res.OpenTime = player.Role.Get<QuizRound>().OpenTime + c_period;
        });
    }

    public override ActivityType[] Activities => [ActivityType.ACTIVITY_TYPE_JIANGHU_QUIZ];

    public override IEnumerable<Board> Boards => [BoardOf(LatestStart)];

    /// <summary>Start of the latest quiz.</summary>
    private static uint LatestStart => GameServer.Now / c_period * c_period;

    public override void OnRoleLogin(Player player)
    {
        GiveTitles(player);
        Join(player.Role);
        Push(player);
    }

    public override void OnHeartbeat(Player player)
    {
        GiveTitles(player);
        if (Join(player.Role))
            Push(player);
    }

    public override void OnDeed(Player player, Deed deed, int amount)
    {
        if (deed == Deed.LevelUp)
            OnHeartbeat(player);
    }

    private static long Param(JiangHuQuizParam id) => (long)Tables<JiangHuQuizParamConfig>.Get(row => row.FuncID == (uint)id).Param;

    /// <summary>Seconds from the start of the quiz until a question, counted from 0, is asked.</summary>
    private static long TimeBefore(int question) => Param(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_PREVIEW_TIME)
        + (question * Param(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_QUESTION_TIME_LIMIT));

    /// <summary>The ranking of the quiz that began at this time.</summary>
    private static Board BoardOf(uint start) => Board.Of(
        CSRankIDCommonList.RANKID_PLAYER_CROSS_SVR_JIANGHU_QUIZ,
        role => role.Get<QuizRound>() is var quiz && quiz.OpenTime == start ? (int)quiz.Score : 0,
        c_bestBotScore);

    /// <summary>Gives the titles to the first three when no answer counts any more.</summary>
    private static void GiveTitles(Player player)
    {
        var quiz = player.Role.Get<QuizRound>();
        if (quiz.Score == 0 || quiz.IsHonoured || GameServer.Now <= quiz.OpenTime + TimeBefore(quiz.Questions.Count) + c_clockError)
            return;

        if (quiz.Place == 0)
            KeepPlaces(player.Server, quiz.OpenTime);

        quiz.IsHonoured = true;
        if (quiz.Place is >= 1 and <= c_titles)
            TitleRules.GiveTitle(player, c_firstTitle + (uint)quiz.Place - 1);
    }

    /// <summary>Notes the places of all heroes in a quiz that is over. Whoever joins the next one loses his points, and the others may come later.</summary>
    private static void KeepPlaces(GameServer server, uint start)
    {
        foreach (var (hero, place) in BoardOf(start).GetPlaces(server))
            hero.Get<QuizRound>().Place = place;
    }

    /// <summary>Takes the hero into the latest quiz. Returns whether it is new to him.</summary>
    private static bool Join(Role role)
    {
        var start = LatestStart;
        var quiz = role.Get<QuizRound>();
        if (quiz.OpenTime == start || !FuncOpenRules.IsOpen(role, FuncType.FUNC_TYPE_JIANGHU_QUIZ))
            return false;

        // Draws the same for everybody.
        var random = new Random((int)start);
        var topics = Tables<JiangHuQuizQuestionLibConfig>.Rows;
        quiz.OpenTime = start;
        quiz.Topic = topics[random.Next(topics.Count)].QuestionLibID;
        quiz.Score = 0;
        quiz.Right = 0;
        quiz.Latest = 0;
        quiz.IsHonoured = false;
        quiz.Place = 0;
        quiz.Questions = [.. Tables<JiangHuQuizQuestionConfig>.Rows.Where(row => row.QuestionLibID == quiz.Topic).Select(static row => row.QuestionID)
            .OrderBy(_ => random.Next()).Take((int)Param(JiangHuQuizParam.JIANGHU_QUIZ_PARAM_QUESTION_NUM))];
        return true;
    }

    private static bool IsAsked(QuizRound quiz, int question) => question >= quiz.Answered
        && GameServer.Now + c_clockError >= quiz.OpenTime + TimeBefore(question)
        && GameServer.Now <= quiz.OpenTime + TimeBefore(question + 1) + c_clockError;

    private static void Push(Player player)
    {
        var quiz = player.Role.Get<QuizRound>();
        player.Push<CSNotifyJiangHuQuizQuestionData>(push =>
        {
            push.OpenTime = quiz.OpenTime;
            push.QuestionLibID = quiz.Topic;
            push.QuestionList.AddRange(quiz.Questions);
        });
        PushProgress(player);
    }

    private static void PushProgress(Player player) => player.Push<CSNotifyJiangHuQuizData>(push =>
    {
        var quiz = player.Role.Get<QuizRound>();
        push.Score = quiz.Score;
        push.CorrectCnt = quiz.Right;
        push.LatestQuestionID = quiz.Latest;
        push.LatestOption = quiz.Option;
    });

    private sealed class QuizRound
    {
        /// <summary>Start of the quiz.</summary>
        public uint OpenTime;

        /// <summary>Id of the questions' library, points, and number of right answers.</summary>
        public uint Topic, Score, Right;

        /// <summary>Id of the last answered question, and the option chosen there.</summary>
        public uint Latest, Option;

        /// <summary>Whether a title has been given, if one was due.</summary>
        public bool IsHonoured;

        /// <summary>Place in the ranking when the quiz was over; 0 before.</summary>
        public int Place;

        /// <summary>Ids of the questions, in the order in which they are asked.</summary>
        public List<uint> Questions = [];

        /// <summary>Number of questions up to the last answered one, with those that he missed.</summary>
        public int Answered => Questions.IndexOf(Latest) + 1;
    }
}
