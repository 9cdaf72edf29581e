/*
 * Checks the quiz's timetable, its ranking and its titles with one or two heroes of level 60. The
 * tests move the machine's clock and then send heartbeats, after which the handlers have noted the
 * pushed questions. Answers go in as requests, while places and titles are read from the server's
 * own state through OnServer. Handlers are set before the heroes grow, so that no quiz announced
 * from then on is missed.
 */
using net;
using PracticeServer.Tests.Requests;
using ResDef;

namespace PracticeServer.Tests.WorldEvents;

public sealed class QuizTests : ServerTest
{
    [Fact]
    public void All_heroes_are_asked_the_same_questions_at_the_same_time()
    {
        const int level = 60, minute = 60, halfHour = 1800;
        using var early = Enter("Linghu");
        var first = Listen(early);
        OnServer(early, static player => player.GrowTo(level));
        // The second hero comes a minute later, yet must be told of the same quiz as the first.
        MachineClock.Seconds += minute;
        using var late = Enter("Yilin");
        var second = Listen(late);
        OnServer(late, static player => player.GrowTo(level));
        Beat();
        Assert.Equal(first, second);
        Assert.Single(first);

        MachineClock.Seconds += halfHour;
        Beat();
        // The repeated heartbeat must not announce the same quiz again, so the count stays at two.
        Beat();
        Assert.Equal(first, second);
        Assert.Equal(2, first.Count);

        // Somebody has set the machine's clock back.
        MachineClock.Seconds -= 2 * halfHour;
        Beat();
        // The clock now stands 1740 seconds before the test's start. Over both heartbeats, a
        // second apart, each hero must be told of exactly one more quiz.
        MachineClock.Seconds++;
        Beat();
        Assert.Equal(first, second);
        Assert.Equal(3, first.Count);

        void Beat()
        {
            foreach (var client in new[] { late, early })
                client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        }
    }

    /// <summary>Otherwise somebody who has left would keep the others from its titles.</summary>
    [Fact]
    public void Answers_count_for_the_ranking_until_the_next_quiz_begins()
    {
        const int level = 60, untilFirstQuestion = 61, halfHour = 1800;
        var question = 0u;
        using var client = Enter("Linghu");
        // Other messages, and quizzes without questions, leave the last known question in place.
        client.MessageReceived = message => question = message is CSNotifyJiangHuQuizQuestionData { QuestionCnt: > 0 } quiz ? quiz.QuestionList[0] : question;
        OnServer(client, static player => player.GrowTo(level));
        MachineClock.Seconds += untilFirstQuestion;
        client.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal(0, client.Call<CSJiangHuQuizAnswerReq, CSJiangHuQuizAnswerRes>(req => req.QuestionID = question).Result.Ret);
        Assert.True(IsRanked());

        // No heartbeat follows, so the ranking must drop the old answers even if no client has
        // sent anything since the next quiz began.
        MachineClock.Seconds += halfHour;
        Assert.False(IsRanked());

        bool IsRanked()
        {
            var place = 0;
            // A place above 0 counts as ranked. Single also demands that the quiz has exactly one
            // board.
            OnServer(client, player => place = RequestDispatcher.Features.OfType<QuizRules>().Single().Boards.Single().PlaceOf(player));
            return place > 0;
        }
    }

    /// <summary>With one wrong answer he is third, behind a bot.</summary>
    [Fact]
    public void Who_comes_back_after_the_winner_has_joined_the_next_quiz_gets_no_better_title()
    {
        const int level = 60, halfHour = 1800, untilFirstQuestion = 61, questionTime = 30, wrong = 9;
        const ulong firstScholar = 5051;
        uint[] questions = [];
        using var winner = Enter("Linghu");
        using var third = Enter("Yilin");
        winner.MessageReceived = message =>
        {
            if (message is CSNotifyJiangHuQuizQuestionData { QuestionCnt: > 0 } quiz)
                questions = [.. quiz.QuestionList];
        };
        OnServer(winner, static player => player.GrowTo(level));
        OnServer(third, static player => player.GrowTo(level));
        MachineClock.Seconds += untilFirstQuestion;
        winner.Call<CSHeatBeatReq, CSHeatBeatRes>();
        // The loop keeps the array it started with, even if a later push assigns another to the
        // variable.
        foreach (var (i, question) in questions.Index())
        {
            Answer(winner, question, isRight: true);
            // Only the first answer is wrong, which costs the third hero his tie with the winner.
            Answer(third, question, isRight: i > 0);
            MachineClock.Seconds += questionTime;
        }

        MachineClock.Seconds += halfHour;
        // The order matters: the winner joins the next quiz first. If that took him off the old
        // ranking, the other would move up and get a better title than 5053.
        winner.Call<CSHeatBeatReq, CSHeatBeatRes>();
        third.Call<CSHeatBeatReq, CSHeatBeatRes>();
        Assert.Equal([firstScholar], TitlesOf(winner));
        Assert.Equal([firstScholar + 2], TitlesOf(third));

        static void Answer(TestConnection client, uint question, bool isRight)
        {
            var row = Tables<JiangHuQuizQuestionConfig>.Rows.First(row => row.QuestionID == question);
            // The right option is the index of the first 1 in the row. A wrong answer must still
            // be accepted with 0, as it is a valid reply and not a refused request.
            var option = isRight ? Array.IndexOf(row.CorrectOption, (byte)1) : wrong;
            var reply = client.Call<CSJiangHuQuizAnswerReq, CSJiangHuQuizAnswerRes>(req => (req.QuestionID, req.Option) = (question, (uint)option));
            Assert.Equal(0, reply.Result.Ret);
        }

        ulong[] TitlesOf(TestConnection client)
        {
            ulong[] titles = [];
            // The subtraction is unsigned, so one comparison keeps just 5051 to 5053: a smaller
            // title such as 5050 wraps round to a huge number and drops out.
            OnServer(client, player => titles = [.. player.Role.Get<Looks>().Titles.Keys.Where(static title => title - firstScholar < 3)]);
            return titles;
        }
    }

    /// <summary>Collects the quizzes of which a client is told.</summary>
    private static List<string> Listen(TestConnection client)
    {
        // The caller gets the list at once, and the handler goes on filling it. Each entry joins
        // the opening time and the question IDs in order, so equal lists mean the same questions
        // at the same times.
        var quizzes = new List<string>();
        client.MessageReceived = message =>
        {
            if (message is CSNotifyJiangHuQuizQuestionData { OpenTime: > 0 } quiz)
                quizzes.Add($"{quiz.OpenTime}: {string.Join(' ', quiz.QuestionList)}");
        };
        return quizzes;
    }
}
