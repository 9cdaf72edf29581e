using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>
/// One player's recorded commands in the order of frames. Moves, which occur in nearly every frame, are stored as directions
/// only, all other commands completely.
/// </summary>
public sealed class InputCmdDataPlayerSet(uint actorId = 0)
{
    /// <summary>Enough for two minutes of moving without resizing.</summary>
    private const int c_firstMoveCapacity = 4096;
    internal const int RunHeadSize = 6; // bytes before the moves of a run
    internal const int MoveSize = 2; // bytes of one move

    private readonly List<MoveFrame> m_moves = new(c_firstMoveCapacity);
    private readonly List<BattleOtherFrameCmd> m_otherCmds = [];
    private readonly BattleFrameCmd m_moveCmd = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE);
    private int m_nextMove;
    private int m_nextOther;

    private readonly record struct MoveFrame(uint FrameId, ushort Degree);

    public uint ActorId { get; private set; } = actorId;

    public int OtherCmdCount => m_otherCmds.Count;

    public int MoveCount => m_moves.Count;

    /// <summary>All commands except moves.</summary>
    public IReadOnlyList<BattleOtherFrameCmd> OtherCmds => m_otherCmds;

    public void AddCmd(uint frameId, BattleFrameCmd cmdData)
    {
        if (cmdData.Type == (byte)FrameCmdType.FRAME_CMD_MOVE)
        {
            m_moves.Add(new MoveFrame(frameId, cmdData.Data.Move!.MoveDegree));
            return;
        }

        var cmd = new BattleOtherFrameCmd { FrameID = frameId };
        cmdData.CopyTo(ref cmd.CmdData);
        m_otherCmds.Add(cmd);
    }

    /// <summary>
    /// Returns the commands of the next recorded frame if it is this one: the move, then the others. The objects belong to the
    /// set and are valid until the next call.
    /// </summary>
    public void PopFrameData(uint frameId, List<BattleFrameCmd> cmds)
    {
        var next = uint.MaxValue;
        if (m_nextMove < m_moves.Count)
            next = m_moves[m_nextMove].FrameId;

        if (m_nextOther < m_otherCmds.Count)
            next = Math.Min(next, m_otherCmds[m_nextOther].FrameID);

        if (next > frameId)
            return;

        if (m_nextMove < m_moves.Count && m_moves[m_nextMove].FrameId == next)
        {
            m_moveCmd.Data.Move!.MoveDegree = m_moves[m_nextMove++].Degree;
            cmds.Add(m_moveCmd);
        }

        while (m_nextOther < m_otherCmds.Count && m_otherCmds[m_nextOther].FrameID == next)
            cmds.Add(m_otherCmds[m_nextOther++].CmdData);
    }

    /// <summary>Writes the player's block. False when it has too many commands or doesn't fit into the buffer.</summary>
    public bool ToSerializeData(PbWriteBuf writeBuff, PbStack stack, out int moveFrameCount)
    {
        moveFrameCount = 0;
        if (m_otherCmds.Count > InputFrameOnePlayerData.MaxOtherFrameCount)
            return false;

        var block = new InputFrameOnePlayerData { ActorID = ActorId, OtherFrameCount = m_otherCmds.Count };
        m_otherCmds.CopyTo(block.OtherFrameData);
        // FProtoUtil.Check returns true for an error.
        if (FProtoUtil.Check(block.pack(writeBuff, 0, stack)))
            return false;

        var runsStart = writeBuff.getUsedSize();
        if (!WriteMoveRuns(writeBuff, stack, out var runCount))
            return false;

        // The last two numbers of the block are known only now.
        writeBuff.writeInt32(runCount, runsStart - 8);
        writeBuff.writeInt32(writeBuff.getUsedSize() - runsStart, runsStart - 4);
        moveFrameCount = m_moves.Count;
        return true;
    }

    /// <summary>Reads the player's block. False when it is damaged or contains an unknown command.</summary>
    public bool FromSerilizeData(PbReadBuf readBuff, PbStack stack)
    {
        var block = new InputFrameOnePlayerData();
        if (FProtoUtil.Check(block.unpack(readBuff, 0, stack)))
            return false;

        ActorId = block.ActorID;
        for (var i = 0; i < block.OtherFrameCount; i++)
        {
            // The length of an unknown command isn't known either, so reading can't continue behind it.
            if (!FProtoUtil.IsKnown(block.OtherFrameData[i].CmdData))
                return false;

            m_otherCmds.Add(block.OtherFrameData[i]);
        }

        return ReadMoveRuns(readBuff, stack, block.MoveFrameHead);
    }

    /// <summary>Whether the other block contains the same commands and moves.</summary>
    public bool Compare(InputCmdDataPlayerSet other)
    {
        if (m_otherCmds.Count != other.m_otherCmds.Count || !m_moves.SequenceEqual(other.m_moves))
            return false;

        for (var i = 0; i < m_otherCmds.Count; i++)
        {
            BattleOtherFrameCmd cmd1 = m_otherCmds[i], cmd2 = other.m_otherCmds[i];
            if (cmd1.FrameID != cmd2.FrameID || !FProtoUtil.CompareCmdData(cmd1.CmdData, cmd2.CmdData))
                return false;
        }

        return true;
    }

    /// <summary>Copies the commands of the last recorded frame if it is this one.</summary>
    public void GetCurrStepInputData(uint frameId, BattleStepFrameOnePlayer onePlayerData)
    {
        onePlayerData.ActorID = ActorId;
        onePlayerData.CmdCount = 0;
        if (m_moves.Count > 0 && m_moves[^1].FrameId == frameId)
        {
            m_moveCmd.Data.Move!.MoveDegree = m_moves[^1].Degree;
            m_moveCmd.CopyTo(ref onePlayerData.CmdData[onePlayerData.CmdCount++]);
        }

        var first = m_otherCmds.Count;
        while (first > 0 && m_otherCmds[first - 1].FrameID == frameId)
            first--;

        var free = BattleStepFrameOnePlayer.MaxCmdCount - onePlayerData.CmdCount;
        var count = m_otherCmds.Count - first;
        if (count > free)
            BLogger.Warning("CopyCmd fail. maxCmdCnt:{0}. curCmdCnt:{1}", free, count);

        for (var i = 0; i < Math.Min(count, free); i++)
            m_otherCmds[first + i].CmdData.CopyTo(ref onePlayerData.CmdData[onePlayerData.CmdCount++]);
    }

    /// <summary>Writes the moves as runs of consecutive frames. False when they don't fit into the buffer.</summary>
    private bool WriteMoveRuns(PbWriteBuf writeBuff, PbStack stack, out int runCount)
    {
        runCount = 0;
        var i = 0;
        while (i < m_moves.Count)
        {
            var start = m_moves[i].FrameId;
            var length = 1;
            while (length < ushort.MaxValue && i + length < m_moves.Count && m_moves[i + length].FrameId == start + length)
                length++;

            var head = new InputMoveFrameNode { StartFrame = start, FrameCount = (ushort)length };
            if (FProtoUtil.Check(head.pack(writeBuff, 0, stack)))
                return false;

            for (var j = 0; j < length; j++)
            {
                if (FProtoUtil.Check(writeBuff.writeUInt16(m_moves[i + j].Degree)))
                    return false;
            }

            i += length;
            runCount++;
        }

        return true;
    }

    /// <summary>Reads the runs of moves. False when their lengths don't match the size of the block.</summary>
    private bool ReadMoveRuns(PbReadBuf readBuff, PbStack stack, InputMoveFrameHead head)
    {
        // A run longer than the block would continue in the next player's block.
        var left = head.NodeTotalSize;
        if (left < 0 || left > readBuff.getLeftSize())
            return false;

        var run = new InputMoveFrameNode();
        for (var i = 0; i < head.NodeCount; i++)
        {
            if (left < RunHeadSize || FProtoUtil.Check(run.unpack(readBuff, 0, stack)))
                return false;

            left -= RunHeadSize + run.FrameCount * MoveSize;
            if (left < 0)
                return false;

            for (uint j = 0; j < run.FrameCount; j++)
            {
                readBuff.readUInt16(out var degree);
                m_moves.Add(new MoveFrame(run.StartFrame + j, degree));
            }
        }

        return left == 0;
    }
}
