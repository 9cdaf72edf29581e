using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class HeavyBlowsTests : FrameTest
{
    private readonly HeavyBlows m_blows = new();

    [Fact]
    public void Blows_that_together_take_much_health_within_a_moment_are_named_by_the_worst()
    {
        m_blows.Add("Charge", 0.2f);
        Frame(2);
        m_blows.Add("Bite", 0.1f);
        Assert.Empty(m_blows.Words);

        m_blows.Add("Gale", 0.18f);
        Assert.Equal(G.R(TextDefine.ID_LABEL_HEAVY_BLOWS, "Gale", 28), m_blows.Words);
        Frame(3);
        Assert.Empty(m_blows.Words);

        m_blows.Add("Charge", 0.3f);
        Assert.Equal(G.R(TextDefine.ID_LABEL_HEAVY_BLOW, "Charge", 30), m_blows.Words);
    }
}
