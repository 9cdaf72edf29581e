/*
 * Tests the order of bytes, the limits and the growth of RingBuffer. A buffer of size n holds n -
 * 1 bytes, so one of 10 takes 9 and refuses the tenth; the expected numbers below rest on this.
 */
using ZorGame;

namespace ProtoBase.Tests;

public class RingBufferTests
{
    private readonly byte[] m_taken = new byte[100];

    [Fact]
    public void Bytes_keep_their_order_when_the_buffer_wraps()
    {
        var ring = new RingBuffer(10, autoIncrease: false);
        Assert.True(ring.PushData(new byte[7], 0, 7));
        ring.FetchData(m_taken, 0, 7);

        // Both ends have moved on by 7, so the five bytes run past the end of the ten places.
        Assert.True(ring.PushData([0, 1, 2, 3, 4, 5], 1, 5));

        Assert.Equal(5, ring.FetchData(m_taken, 0, 20));
        Assert.Equal([1, 2, 3, 4, 5], m_taken[..5]);
        Assert.Equal((0, -1), (ring.FetchData(m_taken, 0, 1), ring.FetchData(m_taken, 0, -1)));
    }

    [Fact]
    public void A_full_buffer_refuses_a_push_completely()
    {
        var ring = new RingBuffer(10, autoIncrease: false);

        Assert.False(ring.PushData(new byte[10], 0, 10));
        Assert.True(ring.PushData(new byte[9], 0, 9));
        Assert.False(ring.PushData(new byte[1], 0, 1));
        Assert.Equal((9, 9), (ring.GetDataLen(), ring.GetCapacity()));
    }

    [Theory]
    [InlineData(39, 99)]
    [InlineData(40, 199)]
    [InlineData(140, 299)]
    public void A_growing_buffer_keeps_its_bytes(int more, int capacity)
    {
        // Passing 90 bytes through moves the start, so that the 60 held bytes wrap. With 39 more,
        // 99 just fit; 40 more make 100, and the size grows to 200; 140 more make 200, one above
        // its 199, and it grows to 300.
        var ring = new RingBuffer(100, autoIncrease: true);
        ring.PushData(new byte[90], 0, 90);
        ring.FetchData(m_taken, 0, 90);
        var held = Enumerable.Range(0, 60).Select(i => (byte)i).ToArray();
        ring.PushData(held, 0, 60);

        Assert.True(ring.PushData(new byte[more], 0, more));

        Assert.Equal(capacity, ring.GetCapacity());
        ring.FetchData(m_taken, 0, 60);
        Assert.Equal(held, m_taken[..60]);
        Assert.Equal(more, ring.GetDataLen());
    }
}
