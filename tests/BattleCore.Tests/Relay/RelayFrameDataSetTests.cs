/*
 * Feeds frames by hand into a frame store and checks the two stages that decide whether a battle
 * may advance. The store releases frames strictly in the order of their IDs; the smoother reads
 * the same store and adds timing from the test clock. Smooth fills the store with frames 1 to n
 * and binds a smoother to it. After a frame has run, EndFrame must be called before the next one
 * is asked for.
 */
namespace BattleCore.Tests;

public class RelayFrameDataSetTests
{
    private readonly RelayFrameDataSet m_frames = new();

    [Theory]
    [InlineData(new uint[] { 2, 3, 1 }, new uint[] { 1, 3, 3 })]
    [InlineData(new uint[] { 3, 2, 1 }, new uint[] { 1, 2, 3 })]
    [InlineData(new uint[] { 2, 2, 1, 2, 1, 3 }, new uint[] { 3, 3, 3 })]
    public void Frames_run_in_order_regardless_of_their_arrival(uint[] arriving, uint[] receivedAfterEachRun)
    {
        foreach (var id in arriving)
            m_frames.ProcessFrameData(new CSRelaySyncOneFrameData { FrameID = id });

        // For the arrivals 2, 3, 1 the newest gapless ID reads 1 while frame 1 runs and 3 from
        // then on. Repeated arrivals must neither run twice nor stay in the queue.
        var received = new List<uint>();
        for (uint id = 1; m_frames.CanRunNextFrame(id); id++)
        {
            received.Add(m_frames.RecvedRunFrameId);
            Assert.Equal(id, m_frames.GetFrameData(id).FrameID);
            m_frames.EndFrame(id);
        }

        Assert.Equal(receivedAfterEachRun, received);
        Assert.Equal(0, m_frames.FrameCountInQueue);
    }

    [Theory]
    [InlineData(30, 9, 0.1f)]
    [InlineData(15, 4, 0.2f)]
    public void The_smoothing_window_has_a_maximum_of_a_third_of_a_second(int fps, int maxWindow, float precise)
    {
        var smooth = Smooth(fps, 12);
        // The value is three frames long: 3/30 = 0.1 and 3/15 = 0.2. The window stays below a
        // third of a second: 9/30 = 0.3 s and 4/15 = 0.27 s, although 12 frames are queued.
        Assert.Equal(precise, smooth.MaxTimePreciseDelta, 5);
        Assert.True(smooth.CanRunNextFrame(1, 1, out _));
        Assert.Equal(maxWindow, smooth.SmoothWindowCount);
        m_frames.EndFrame(1);
        Assert.True(smooth.CanRunNextFrame(2, 1, out _));
    }

    [Fact]
    public void Catching_up_needs_more_frames_than_the_smoothing_window()
    {
        TestDriver.Instance.Time = 50;
        var smooth = Smooth(30, 3);
        Assert.True(smooth.CanRunNextFrame(1, 1, out _));
        Assert.Equal(3, smooth.SmoothWindowCount);
        m_frames.EndFrame(1);
        Assert.False(smooth.CanRunNextFrame(2, 1, out _));

        // A frame lasts 1/30 s, about 0.033 s, so frame 2 must still wait after 0.03 s and may run
        // after 0.04 s.
        TestDriver.Instance.Time += 0.03f;
        Assert.False(smooth.CanRunNextFrame(2, 2, out _));
        TestDriver.Instance.Time += 0.01f;
        Assert.True(smooth.CanRunNextFrame(2, 3, out _));
    }

    private RelaySmoothTimeFrame Smooth(int fps, uint queued)
    {
        for (uint id = 1; id <= queued; id++)
            m_frames.ProcessFrameData(new CSRelaySyncOneFrameData { FrameID = id });

        var smooth = new RelaySmoothTimeFrame();
        smooth.BindSource(fps, m_frames);
        return smooth;
    }
}
