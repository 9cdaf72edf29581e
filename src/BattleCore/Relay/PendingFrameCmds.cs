namespace BattleCore;

/// <summary>The local commands waiting for the next upload: the latest of each type, and either a move or a stop, never both.</summary>
public sealed class PendingFrameCmds
{
    private readonly CSRelayOnePlayerFrameCmd m_oneFrameData = new();

    public int Count => m_oneFrameData.FrameCmdCount;

    /// <summary>Adds a copy of the command. False when there is no room for another type.</summary>
    public bool Add(BattleFrameCmd cmd)
    {
        if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_MOVE)
            Remove(FrameCmdType.FRAME_CMD_STOP_MOVE);
        else if (cmd.Type == (byte)FrameCmdType.FRAME_CMD_STOP_MOVE)
            Remove(FrameCmdType.FRAME_CMD_MOVE);

        var i = IndexOf(cmd.Type);
        if (i < 0)
        {
            if (Count == CSRelayOnePlayerFrameCmd.MaxFrameCmdCount)
                return false;

            i = m_oneFrameData.FrameCmdCount++;
        }

        cmd.CopyTo(ref m_oneFrameData.FrameCmdData[i]);
        return true;
    }

    public void CopyTo(ref CSRelayOnePlayerFrameCmd other) => m_oneFrameData.CopyTo(ref other);

    public void Clear() => m_oneFrameData.FrameCmdCount = 0;

    private void Remove(FrameCmdType type)
    {
        var i = IndexOf((byte)type);
        if (i < 0)
            return;

        // Move the removed object to the end of the array for reuse.
        var cmds = m_oneFrameData.FrameCmdData;
        var removed = cmds[i];
        Array.Copy(cmds, i + 1, cmds, i, Count - i - 1);
        cmds[--m_oneFrameData.FrameCmdCount] = removed;
    }

    private int IndexOf(byte type)
    {
        for (var i = 0; i < Count; i++)
        {
            if (m_oneFrameData.FrameCmdData[i].Type == type)
                return i;
        }

        return -1;
    }
}
