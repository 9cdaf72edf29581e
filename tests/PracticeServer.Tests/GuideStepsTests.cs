namespace PracticeServer.Tests;

public class GuideStepsTests
{
    /// <summary>A new hero of this level who has done nothing else.</summary>
    [Fact]
    public void Nobody_is_sent_where_he_may_not_go_yet()
    {
        var level = 1;
        foreach (var step in GuideSteps.All)
        {
            Assert.True(step.Gate == 0 || FuncOpenRules.IsOpenAt(level, step.Gate), $"{step.Name}: {step.Gate} is closed at level {level}");
            if (step.Reached(new Role { Base = { Level = (ushort)step.Count } }) >= step.Count) level = step.Count;
        }

        Assert.Equal(20, level);
    }
}
