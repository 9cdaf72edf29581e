/*
 * Checks how HeavyBlows adds up recent blows, given as shares of full health, for a warning and
 * for the cause of a defeat.
 */
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class HeavyBlowsTests : FrameTest
{
    private readonly HeavyBlows m_blows = new();

    /// <summary>
    /// Charge has expired when Bite lands. Bite and Gale then make 0.1 + 0.18 = 28 percent, and
    /// Gale is named as the larger.
    /// </summary>
    [Fact]
    public void Blows_that_together_take_much_health_within_a_moment_are_named_by_the_worst()
    {
        m_blows.Add("Charge", "", 0.2f);
        Frame(2);
        m_blows.Add("Bite", "", 0.1f);
        Assert.Empty(m_blows.Words);

        m_blows.Add("Gale", "", 0.18f);
        Assert.Equal(G.R(TextDefine.ID_LABEL_HEAVY_BLOWS, "Gale", 28), m_blows.Words);
        Frame(3);
        Assert.Empty(m_blows.Words);

        m_blows.Add("Charge", "", 0.3f);
        Assert.Equal(G.R(TextDefine.ID_LABEL_HEAVY_BLOW, "Charge", 30), m_blows.Words);
    }

    /// <summary>
    /// Roar is too old to count. The Arrows' 0.25 + 0.15 = 0.4 beat Bite's 0.3, though neither does
    /// alone. AddDeadly also forgets earlier blows, so the next Claw names itself. At the end the
    /// deadly Gale is named with 0.35 despite Bite's 0.4.
    /// </summary>
    [Fact]
    public void A_hero_is_felled_by_what_took_most_of_his_last_seconds()
    {
        m_blows.Add("Roar", "Leap back", 0.5f);
        Frame(6);
        m_blows.Add("Arrow", "Step aside", 0.25f);
        m_blows.Add("Arrow", "Step aside", 0.15f);
        Frame(3);
        m_blows.Add("Bite", "", 0.3f);
        Assert.Equal(("Arrow", "Step aside"), m_blows.AddDeadly("Claw", "", 0.05f));
        Assert.Empty(m_blows.Words);
        Assert.Equal(("Claw", ""), m_blows.AddDeadly("Claw", "", 0.05f));

        m_blows.Add("Bite", "", 0.4f);
        Assert.Equal(("Gale", ""), m_blows.AddDeadly("Gale", "", 0.35f));
    }
}
