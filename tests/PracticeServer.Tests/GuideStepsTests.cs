namespace PracticeServer.Tests;

public class GuideStepsTests
{
    /// <summary>Follows the steps with a hero who only gains levels.</summary>
    [Fact]
    public void No_guide_step_needs_a_feature_that_is_still_locked()
    {
        var level = 1;
        foreach (var step in GuideSteps.All)
        {
            Assert.True(step.Gate == 0 || FuncOpenRules.IsOpenAt(level, step.Gate), $"{step.Name}: {step.Gate} is closed at level {level}");
            if (step.Reached(new Role { Base = { Level = (ushort)step.Count } }) >= step.Count) level = step.Count;
        }

        Assert.Equal(30, level);
    }
}
