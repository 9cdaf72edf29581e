namespace BattleCore.Tests.Levels;

public class LevelExpCalcTests
{
    [Theory]
    [InlineData(1, 5, 4, 0f, 1, 9)]
    [InlineData(1, 5, 30, 0f, 3, 5)] // Two levels at once.
    [InlineData(1, 0, 3, 0.5f, 1, 4)] // The bonus is rounded down.
    [InlineData(4, 0, 50, 0f, 4, 0)] // The highest level keeps no experience.
    public void Experience_is_converted_to_levels(int level, int exp, int gain, float bonus, int newLevel, int newExp)
    {
        using var run = new LevelRun(LevelRun.Param(more: player => player.m_baseAttrData.AddExpRatio = FP.FromFloat(bonus)));
        var data = run.Player.ActorData;
        (data.ExpLevel, data.Exp) = (level, exp);
        run.Logic.GetExpCalc()!.AddExp(run.Player, gain);
        Assert.Equal((newLevel, newExp), (data.ExpLevel, data.Exp));
    }
}
