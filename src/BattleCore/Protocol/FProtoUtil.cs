using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>Creates, copies and compares records of the battle.</summary>
public static class FProtoUtil
{
    private const int c_bufferSize = 1048576;

    [ThreadStatic] private static Scratch? t_scratch;

    private sealed class Scratch
    {
        public readonly PbStack Stack = new();
        public readonly PbWriteBuf WriteBuf = new(c_bufferSize);
        public readonly PbReadBuf ReadBuf = new();
    }

    /// <summary>Whether a codec operation has failed.</summary>
    /// <returns>True for an error.</returns>
    public static bool Check(PbError.ErrorType errorType) => errorType != PbError.ErrorType.PB_NO_ERROR;

    public static BattleFrameCmd BuildFrameCmdData(FrameCmdType cmdType)
    {
        var cmd = new BattleFrameCmd { Type = (byte)cmdType };
        cmd.create();
        return cmd;
    }

    /// <summary>Whether this version knows the command's type. The content of others can't be read.</summary>
    public static bool IsKnown(BattleFrameCmd cmd) => cmd.Type <= (byte)FrameCmdType.FRAME_CMD_ACTOR_OPERATE_ORDER;

    /// <summary>Returns a deep copy, in <paramref name="dest"/> if given. Null when the record can't be packed.</summary>
    public static T? Copy<T>(T src, T? dest) where T : class, BProtoBaseStruct, new()
    {
        var scratch = t_scratch ??= new Scratch();
        scratch.WriteBuf.clearUsedData();
        if (Check(src.pack(scratch.WriteBuf, 0, scratch.Stack)))
            return null;

        dest ??= new T();
        scratch.ReadBuf.set(scratch.WriteBuf.getBeginPtr(), scratch.WriteBuf.getUsedSize());
        return Check(dest.unpack(scratch.ReadBuf, 0, scratch.Stack)) ? null : dest;
    }

    /// <summary>Whether two commands are equal, field by field. False for unknown types and for stops, which are never recorded.</summary>
    public static bool CompareCmdData(BattleFrameCmd cmd1, BattleFrameCmd cmd2)
    {
        if (cmd1.Type != cmd2.Type)
            return false;

        if (!IsKnown(cmd1) || cmd1.Type == (byte)FrameCmdType.FRAME_CMD_STOP_MOVE)
        {
            BLogger.EditorAssert(false, "not support cmd: {0}", cmd1.Type);
            return false;
        }

        var scratch = t_scratch ??= new Scratch();
        var buf = scratch.WriteBuf;
        buf.clearUsedData();
        if (Check(cmd1.pack(buf, 0, scratch.Stack)))
            return false;

        var size = buf.getUsedSize();
        if (Check(cmd2.pack(buf, 0, scratch.Stack)))
            return false;

        ReadOnlySpan<byte> both = buf.getBeginPtr().AsSpan(0, buf.getUsedSize());
        return both[..size].SequenceEqual(both[size..]);
    }
}
