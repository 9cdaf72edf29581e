namespace BattleCore;

/// <summary>
/// One player's share of the battle's record. A record that can't be written would lose him the whole result, so what
/// doesn't fit any more isn't run. Every peer counts the same commands, so all refuse the same ones.
/// </summary>
public sealed class RecordBudget
{
    /// <summary>Commands that are kept for what a battle waits for.</summary>
    public const int Reserve = 200;

    /// <summary>Bytes that a finished level's request holds.</summary>
    private const int RecordSize = 204800;

    /// <summary>Bytes of a player's heads, and of all his other commands at their longest.</summary>
    private const int RestSize = 32 + InputCmdDataSet.MaxFrameCmdCnt * 17;

    private int m_cmdCount;
    private int m_moveBytes;
    private bool m_wasMoving;

    /// <param name="queued">Commands that already wait for the next frame.</param>
    public bool HasRoomFor(FrameCmdType type, int queued) =>
        m_cmdCount + queued < InputCmdDataSet.MaxFrameCmdCnt - (IsAwaited(type) ? 0 : Reserve);

    public bool HasRoomForMove(int playerCount) => m_moveBytes < RecordSize / Math.Max(1, playerCount) - RestSize;

    public void EndFrame(int cmdCount, bool isMoving)
    {
        m_cmdCount += cmdCount;
        if (isMoving)
            m_moveBytes += InputCmdDataPlayerSet.MoveSize + (m_wasMoving ? 0 : InputCmdDataPlayerSet.RunHeadSize);
        m_wasMoving = isMoving;
    }

    private static bool IsAwaited(FrameCmdType type) => type is FrameCmdType.FRAME_CMD_SELECT_RANDOM_SKILL or FrameCmdType.FRAME_CMD_SELECT_BOX_SKILL
        or FrameCmdType.FRAME_CMD_RERANDOM_SKILL or FrameCmdType.FRAME_CMD_RESET_WAVE_START_PLAY or FrameCmdType.FRAME_CMD_RELIVE
        or FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL;
}
