/*
 * Checks the binary form of recorded player input. Record adds one frame of an actor's commands to
 * a set, Write turns the set into bytes, and FromSerilizeData reads them back. The tests pin the
 * exact layout, compare a large record after a round trip, and feed damaged bytes to the reader,
 * which must refuse them or cope, but not throw.
 */
using ProtoBase;

namespace BattleCore.Tests;

public class InputCmdDataSetTests
{
    /// <summary>
    /// Must hold the largest record here: 65536 moves of two bytes each take 131072 bytes, plus
    /// headers.
    /// </summary>
    private const int c_bufferSize = 204800;

    [Fact]
    public void Consecutive_moves_are_stored_as_runs()
    {
        var set = new InputCmdDataSet();
        Record(set, 2, 10, Move(9000));
        Record(set, 2, 11, Skill(1001), Move(0));
        Record(set, 2, 12, Skill(7));
        Record(set, 2, 13, Move(35999));
        Record(set, 3, 13);

        // Numbers are big-endian. The header has the version, the last frame and the number of
        // actors. Each actor has an id, a count of other commands with frame, type and content,
        // then the number of runs and their size in bytes. A run is a first frame, a length and
        // two bytes per move: frames 10 and 11 form one, and frame 12 without a move ends it. The
        // idle actor 3 is still written.
        Assert.Equal(
            "00000001" + "0000000D" + "02"
            + "00000002" + "00000002" + "0000000B" + "03000003E9" + "0000000C" + "0300000007"
            + "00000002" + "00000012" + "0000000A" + "0002" + "23280000" + "0000000D" + "0001" + "8C9F"
            + "00000003" + "00000000" + "00000000" + "00000000",
            Convert.ToHexString(Write(set, out var moves)));
        Assert.Equal(3, moves);
    }

    [Fact]
    public void A_record_is_equal_after_writing_and_reading()
    {
        var set = new InputCmdDataSet();
        // A run stores its length in two bytes, at most 65535, so this many consecutive moves
        // don't fit into one run.
        for (uint frame = 1; frame <= 65536; frame++)
            Record(set, 2, frame, Move((ushort)(frame % 36000)));

        Record(set, 2, 70000, Gm("addbuff 1001"), Skill(5));

        var bytes = Write(set, out _);
        var read = new InputCmdDataSet();
        Assert.True(read.FromSerilizeData(new PbReadBuf(bytes, bytes.Length)));
        Assert.Equal(70000u, read.TotalRunFrameCount);
        Assert.True(set.Compare(read));
        // Shows that Compare can also say no; otherwise the check above would prove little.
        Record(read, 2, 70001, Move(1));
        Assert.False(set.Compare(read));
    }

    [Fact]
    public void Damaged_records_never_throw()
    {
        var set = new InputCmdDataSet();
        for (uint frame = 1; frame < 40; frame++)
            Record(set, frame % 3, frame, Move(1), Gm("x"), Skill(frame));

        var good = Write(set, out _);

        // The fixed seed makes a failure repeatable. Cuts range from an empty record to the whole
        // one, followed by up to four overwritten bytes.
        var random = new Random(3);
        for (var i = 0; i < 3000; i++)
        {
            var bad = good[..random.Next(good.Length + 1)];
            for (var n = random.Next(5); n > 0 && bad.Length > 0; n--)
                bad[random.Next(bad.Length)] = (byte)random.Next(256);

            // The result is ignored, since a changed byte, such as one in a move's degree, can
            // still give a valid record.
            new InputCmdDataSet().FromSerilizeData(new PbReadBuf(bad, bad.Length));
        }
    }

    [Theory]
    [InlineData(3, 2)] // Another version.
    [InlineData(21, 14)] // An unknown command.
    [InlineData(33, 200)] // More bytes of runs than the record has.
    [InlineData(39, 60)] // A run longer than its bytes.
    public void Records_with_inconsistent_data_are_refused(int at, byte value)
    {
        var set = new InputCmdDataSet();
        // One command and one move put the version's low byte at 3, the command type at 21, the
        // low byte of the runs' size at 33 and that of the run's length at 39.
        Record(set, 2, 10, Skill(1), Move(1));
        var bytes = Write(set, out _);
        bytes[at] = value;
        Assert.False(new InputCmdDataSet().FromSerilizeData(new PbReadBuf(bytes, bytes.Length)));
    }

    private static byte[] Write(InputCmdDataSet set, out int moves)
    {
        var buf = new PbWriteBuf(c_bufferSize);
        Assert.True(set.ToSerilizeData(buf, out moves));
        // The buffer is larger than its content, so just the used part is copied.
        return buf.getBeginPtr()!.AsSpan(0, buf.getUsedSize()).ToArray();
    }

    private static void Record(InputCmdDataSet set, uint actorId, uint frame, params BattleFrameCmd[] cmds)
    {
        set.BeginFrameInput(frame, actorId);
        foreach (var cmd in cmds)
            set.AddCmd(cmd);

        set.EndFrameInput();
        // The last call sets the total, so frames have to be recorded in rising order.
        set.TotalRunFrameCount = frame;
    }

    private static BattleFrameCmd Move(ushort degree) => Cmd(FrameCmdType.FRAME_CMD_MOVE, data => data.Move!.MoveDegree = degree);

    private static BattleFrameCmd Skill(uint id) => Cmd(FrameCmdType.FRAME_CMD_SKILL, data => data.Skill!.SkillID = id);

    private static BattleFrameCmd Gm(string text) => Cmd(FrameCmdType.FRAME_CMD_GM, data => data.Gm!.GmString = text);

    private static BattleFrameCmd Cmd(FrameCmdType type, Action<BattleFrameData> fill)
    {
        var cmd = FProtoUtil.BuildFrameCmdData(type);
        fill(cmd.Data);
        return cmd;
    }
}
