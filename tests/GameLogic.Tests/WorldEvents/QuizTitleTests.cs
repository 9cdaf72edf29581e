using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.WorldEvents;

public class QuizTitleTests : SessionTest
{
    [Fact]
    public void Five_right_answers_earn_a_title_and_an_unanswered_quiz_closes()
    {
        const uint first = 5051;
        var quiz = JiangHuAnswerDataMgr.Instance;
        Enter();
        OnServer(static player => player.GrowTo(60));
        Until(() => quiz.Moment.Phase != QuizPhase.Closed, "the quiz");
        if (quiz.Moment.Phase == QuizPhase.Preview)
            PassMoment();

        AdvanceTime(100);
        for (var number = 1; number <= 5; number++)
        {
            Until(() => quiz.Moment.Number == number, $"question {number}");
            var question = quiz.Question!;
            JiangHuAnswerNetMgr.Instance.ReqJiangHuQuizAnswer(question.QuestionID, (uint)question.CorrectOption.IndexOf((byte)1));
            Until(() => quiz.Progress.CorrectCnt == number, $"answer {number}");
            PassMoment();
        }

        Until(static () => HeadDataMgr.Instance.GetTitleParamById(first) is { IsActive: true }, "the title");
        AdvanceTime(1800);
        Until(() => quiz.Moment.Phase != QuizPhase.Closed, "the next quiz");
        AdvanceTime(900);
        Until(() => quiz.Moment.Phase == QuizPhase.Closed, "the end of its patience");
        Assert.Empty(Errors);

        void PassMoment() => AdvanceTime(quiz.Moment.End - TimeUtil.GetServerSeconds() + 4);
    }
}
