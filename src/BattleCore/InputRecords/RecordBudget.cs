namespace BattleCore;

/// <summary>
/// Limits how many commands of one player are run, because the battle's record has a maximum size and a record that is too large
/// would lose the result. All clients count alike, so all drop the same commands.
/// </summary>
public sealed class RecordBudget
{
    /// <summary>Number of commands reserved for answers that the battle waits for, such as choosing a skill or reviving.</summary>
    public const int Reserve = 200;

    /// <summary>Maximum size of the record in the request that ends a level.</summary>
    private const int c_recordSize = 204800;

    /// <summary>Bytes reserved for everything but the moves: a player's headers, and his other commands at full length but without texts.</summary>
    private const int c_otherDataSize = 32 + InputCmdDataSet.MaxFrameCmdCnt * 17;

    private int m_cmdCount;
    private int m_moveBytes;
    private bool m_wasMoving;

    /// <param name="queued">Number of commands that are queued for the next frame.</param>
    public bool HasRoomFor(FrameCmdType type, int queued) =>
        m_cmdCount + queued < InputCmdDataSet.MaxFrameCmdCnt - (CanUseReserve(type) ? 0 : Reserve);

    public bool HasRoomForMove(int playerCount) => m_moveBytes < c_recordSize / Math.Max(1, playerCount) - c_otherDataSize;

    public void EndFrame(int cmdCount, bool isMoving)
    {
        m_cmdCount += cmdCount;
        if (isMoving)
            m_moveBytes += InputCmdDataPlayerSet.MoveSize + (m_wasMoving ? 0 : InputCmdDataPlayerSet.RunHeadSize);

        m_wasMoving = isMoving;
    }

    private static bool CanUseReserve(FrameCmdType type) => type is FrameCmdType.FRAME_CMD_SELECT_RANDOM_SKILL or FrameCmdType.FRAME_CMD_SELECT_BOX_SKILL
        or FrameCmdType.FRAME_CMD_RERANDOM_SKILL or FrameCmdType.FRAME_CMD_RESET_WAVE_START_PLAY or FrameCmdType.FRAME_CMD_RELIVE
        or FrameCmdType.FRAME_CMD_TEAMMATE_FIN_LEVEL;
}
