/*
 * Runs ProgressBarAnime on a bare image and checks its final width, its wraps and its callbacks. A
 * value is a share of c_width, so 0.3 ends at a width of 30. The 30 frames of 0.05 s give an
 * animation 1.5 s to finish.
 */
using Engine;
using GameLogic.Tests.Frame;
using Q9Game;

namespace GameLogic.Tests.BattleHud;

public sealed class ProgressBarAnimeTests : FrameTest
{
    private const float c_width = 100;

    private readonly Image m_bar;

    public ProgressBarAnimeTests()
    {
        GameTime.StartFrame();
        m_bar = new SceneObject("bar", isRect: true).Add<Image>();
    }

    /// <summary>
    /// From 0.8 to 0.3 with a count of 1, the bar passes its full end once and stops at 30. A
    /// negative count wraps the other way, but CBWhenNext is still called once for each wrap. A
    /// target of 1 must stay at 100 and not wrap to empty.
    /// </summary>
    [Theory]
    [InlineData(0.8f, 0.3f, 1, 30, 1)]
    [InlineData(0.5f, 1, 2, 100, 2)]
    [InlineData(0.2f, 0.7f, -1, 70, -1)]
    [InlineData(0.5f, 0.5f, 0, 50, 0)]
    public void A_progress_bar_wraps_around_once_for_each_level(float begin, float target, int count, float width, int turns)
    {
        var anime = new ProgressBarAnime();
        var turned = 0;
        var isOver = false;
        anime.StartProgressBarAnime(new()
        {
            PBarImage = m_bar,
            MaxWidth = c_width,
            BeginValue = begin,
            TargetValue = target,
            Count = count,
            CBWhenNext = _ => turned++,
            CB = _ => isOver = true,
        });
        for (var i = 0; i < 30; i++)
            Frame(0.05f);

        Assert.True(isOver);
        Assert.Equal(width, m_bar.Rect.SizeDelta.X, 0.01f);
        Assert.Equal(Math.Abs(turns), turned);
    }

    [Fact]
    public void A_restarted_progress_bar_continues_from_its_current_length()
    {
        var anime = new ProgressBarAnime();
        var first = anime.StartProgressBarAnime(new() { PBarImage = m_bar, MaxWidth = c_width, TargetValue = 0.5f, Count = 2 });
        for (var i = 0; i < 10; i++)
            Frame(0.05f);

        var turned = 0;
        // LastId hands over the running animation, so the ID stays the same. No begin value or
        // count is given, yet one wrap is still expected on the way to 10.
        var second = anime.StartProgressBarAnime(
            new() { LastId = first, PBarImage = m_bar, MaxWidth = c_width, TargetValue = 0.1f, CBWhenNext = _ => turned++ });
        Assert.Equal(first, second);
        for (var i = 0; i < 30; i++)
            Frame(0.05f);

        Assert.Equal(1, turned);
        Assert.Equal(10, m_bar.Rect.SizeDelta.X, 0.01f);
    }
}
