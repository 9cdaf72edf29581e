/*
 * Plays one quiz with correct answers up to the title, then lets the next one run out unanswered.
 * The client's Moment gives the phase, question number and end time, and the test moves the clock
 * along it.
 */
using GameLogic.Tests.Session;
using PracticeServer;
using Q9Game;

namespace GameLogic.Tests.JiangHuEvents;

public class QuizTitleTests : SessionTest
{
    [Fact]
    public void The_quiz_waits_a_while_for_the_player_and_gives_him_a_title_for_knowing_all_answers()
    {
        const uint first = 5051;
        var quiz = JiangHuAnswerDataMgr.Instance;
        Enter();
        OnServer(static player => player.GrowTo(60));
        Until(() => quiz.Moment.Phase != QuizPhase.Closed, "the quiz");
        if (quiz.Moment.Phase == QuizPhase.Preview) PassMoment();
        // Lets time pass without an answer; question 1 must still come afterwards.
        Pass(100);
        for (var number = 1; number <= 5; number++)
        {
            Until(() => quiz.Moment.Number == number, $"question {number}");
            var question = quiz.Question!;
            // CorrectOption holds a flag per option, and the position of the 1 is the answer to
            // send.
            JiangHuAnswerNetMgr.Instance.ReqJiangHuQuizAnswer(question.QuestionID, (uint)question.CorrectOption.IndexOf((byte)1));
            Until(() => quiz.Progress.CorrectCnt == number, $"answer {number}");
            PassMoment();
        }

        Until(static () => HeadDataMgr.Instance.GetTitleParamById(first) is { IsActive: true }, "the title");
        Pass(1800);
        Until(() => quiz.Moment.Phase != QuizPhase.Closed, "the next quiz");
        Pass(900);
        Until(() => quiz.Moment.Phase == QuizPhase.Closed, "the end of its patience");
        Assert.Empty(Errors);

        // Goes 4 seconds past the end of the current moment: with 10 seconds left, 14 pass.
        void PassMoment() => Pass(quiz.Moment.End - TimeUtil.GetServerSeconds() + 4);
    }
}
