/*
 * Measures packing and unpacking 200 friends with the game's own protocol classes against
 * MemoryPack. Setup fills both lists with equal values and packs each once, so that the unpack
 * benchmarks have bytes to read. The two categories give packing and unpacking a baseline each.
 * Buffers and received objects are kept in fields and reused, so that the memory figures show the
 * codecs and not the setup.
 */
using System.Buffers;
using BenchmarkDotNet.Attributes;
using BenchmarkDotNet.Configs;
using MemoryPack;
using net;
using ProtoBase;

namespace Benchmarks;

/// <summary>Packs and unpacks a full friend list, compared with a general serializer.</summary>
[GroupBenchmarksBy(BenchmarkLogicalGroupRule.ByCategory), CategoriesColumn, MemoryDiagnoser]
public class FriendListCodec
{
    private const int c_friends = 200;

    private readonly CSFriendDataRes m_list = new(), m_received = new();
    private readonly PbWriteBuf m_bytes = new(1 << 16);
    private readonly PbReadBuf m_source = new();
    private readonly PbStack m_stack = new();
    private readonly ArrayBufferWriter<byte> m_otherBytes = new(1 << 16);
    /// <summary>
    /// Not readonly, because MemoryPack takes the received list by reference and may fill or
    /// replace it.
    /// </summary>
    private OtherList m_otherList = new(), m_otherReceived = new();

    [GlobalSetup]
    public void Fill()
    {
        m_otherList.FriendData = new OtherFriend[c_friends];
        for (var i = 0; i < c_friends; i++)
        {
            var role = m_list.FriendData.AddNew().RoleBaseData;
            var other = m_otherList.FriendData[i] = new();
            role.RoleID = other.RoleBaseData.RoleID = (ulong)i;
            role.RoleName = other.RoleBaseData.RoleName = $"少侠 {i}";
            role.HeadURL = other.RoleBaseData.HeadURL = $"https://heads.example/{i}.png";
            // Four zeros on both sides, so that both codecs have the same number of elements to
            // write.
            role.WearFaBaoList = [0, 0, 0, 0];
            other.RoleBaseData.WearFaBaoList = new uint[4];
        }

        // BenchmarkDotNet runs setup for each benchmark by itself, so Unpack can't count on Pack
        // having run before.
        Pack();
        m_otherBytes.Write(MemoryPackSerializer.Serialize(m_otherList));
    }

    [Benchmark, BenchmarkCategory("pack")]
    public int Pack()
    {
        // Starts again at the front of the buffer; otherwise each call would append another list.
        m_bytes.clearUsedData();
        return (int)m_list.pack(m_bytes, 0, m_stack);
    }

    [Benchmark(Baseline = true), BenchmarkCategory("pack")]
    public int MemoryPackPack()
    {
        m_otherBytes.ResetWrittenCount();
        MemoryPackSerializer.Serialize(m_otherBytes, m_otherList);
        return m_otherBytes.WrittenCount;
    }

    [Benchmark, BenchmarkCategory("unpack")]
    public int Unpack()
    {
        m_source.set(m_bytes.getBeginPtr(), m_bytes.getUsedSize());
        return (int)m_received.unpack(m_source, 0, m_stack);
    }

    [Benchmark(Baseline = true), BenchmarkCategory("unpack")]
    public int MemoryPackUnpack() => MemoryPackSerializer.Deserialize(m_otherBytes.WrittenSpan, ref m_otherReceived!);
}
