/*
 * Plays the quiz by leaping through the server's time. BeginQuiz gets past the preview if there is
 * one, Answer waits for its question and sends the right option, and PassMoment moves on to what
 * follows.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.WorldEvents;

public class QuizTitleTests : SessionTest
{
    private static JiangHuAnswerDataMgr Quiz => JiangHuAnswerDataMgr.Instance;

    [Fact]
    public void Five_right_answers_earn_a_title()
    {
        const uint first = 5051;
        BeginQuiz();
        for (var number = 1; number <= 5; number++)
            Answer(number);

        Until(static () => HeadDataMgr.Instance.GetTitleParamById(first) is { IsActive: true }, "the title");
        Assert.Empty(Errors);
    }

    [Fact]
    public void Who_misses_a_question_answers_the_next()
    {
        BeginQuiz();
        // Lets the first question go by unanswered.
        PassMoment();
        Answer(2);
    }

    private void BeginQuiz()
    {
        Enter();
        OnServer(static player => player.GrowTo(60));
        Until(static () => Quiz.Moment.Phase != QuizPhase.Closed, "the quiz");
        if (Quiz.Moment.Phase == QuizPhase.Preview)
            PassMoment();
    }

    private void Answer(int number)
    {
        Until(() => Quiz.Moment.Number == number, $"question {number}");
        var (question, right) = (Quiz.Question!, Quiz.Progress.CorrectCnt);
        // The answer is sent as an index: that of the first option marked 1.
        JiangHuAnswerNetMgr.Instance.ReqJiangHuQuizAnswer(question.QuestionID, (uint)question.CorrectOption.IndexOf((byte)1));
        Until(() => Quiz.Progress.CorrectCnt == right + 1, $"answer {number}");
        PassMoment();
    }

    /// <summary>
    /// Goes 10 seconds beyond the end, so that the clock stands inside the next moment and not on
    /// the border.
    /// </summary>
    private void PassMoment() => AdvanceTime(Quiz.Moment.End - TimeUtil.GetServerSeconds() + 10);
}
