/*
 * Checks the phases of a quiz that starts at 1000, with a preview of 60 and ten questions of 20
 * each, so that it closes at 1260.
 */
using Q9Game;

namespace GameLogic.Tests.WorldEvents;

public class QuizMomentTests
{
    /// <summary>
    /// 1060 still belongs to the preview, but 1080 already to the second question.
    /// </summary>
    [Theory]
    [InlineData(999, QuizPhase.Closed, 0, 0)]
    [InlineData(1060, QuizPhase.Preview, 0, 1060)]
    [InlineData(1061, QuizPhase.Answering, 1, 1080)]
    [InlineData(1080, QuizPhase.Answering, 2, 1100)]
    [InlineData(1260, QuizPhase.Closed, 0, 0)]
    public void The_quiz_phase_follows_from_the_time(long now, QuizPhase phase, int number, long end) =>
        Assert.Equal(new(phase, number, end), QuizMoment.At(now, 1000, 60, 20, 10));
}
