using BattleCore;

namespace Q9Game;

/// <summary>
/// Reads the player's orders of one kind from the battle's record, by which the server checks cooldowns. Over a relay an order runs later than it was given,
/// and the record of a player who returns holds those from before.
/// </summary>
public sealed class OrderLog(ActorOperateType type)
{
    private int m_read; // commands that were read so far

    public static bool IsOrder(BattleOtherFrameCmd command, ActorOperateType type) =>
        (FrameCmdType)command.CmdData.Type is FrameCmdType.FRAME_CMD_ACTOR_OPERATE_ORDER && command.CmdData.Data.ActorOperateOrder!.OperateType == (byte)type;

    /// <param name="time">Battle time at which the order ran, in seconds.</param>
    /// <returns>False when there is no further order so far.</returns>
    public bool TryRead(out uint id, out float time)
    {
        var commands = BattleCoreSys.Instance.OwnCommands;
        while (m_read < commands.Count)
        {
            var command = commands[m_read++];
            if (!IsOrder(command, type))
                continue;

            id = command.CmdData.Data.ActorOperateOrder!.ID;
            time = command.FrameID * BattleCoreUtil.FixedDeltaTime;
            return true;
        }

        id = 0;
        time = 0;
        return false;
    }
}
