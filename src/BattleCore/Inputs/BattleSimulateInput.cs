/*
 * Plays the bound record back through the command queues of BattleInput. Each frame pops its
 * commands from the record, player by player, and so uses the record up; until one is bound,
 * nothing is queued.
 */
using System.Runtime.InteropServices;

namespace BattleCore;

/// <summary>Replays the commands of a recorded battle. A record can be replayed only once.</summary>
public sealed class BattleSimulateInput : BattleInput
{
    private readonly List<BattleFrameCmd> m_cmds = [];
    private InputCmdDataSet? m_input;

    public void BindRelayData(InputCmdDataSet input) => m_input = input;

    protected override void CollectInput(uint frameId)
    {
        if (m_input is null)
            return;

        foreach (var player in m_input.AllPlayerSet)
        {
            m_cmds.Clear();
            player.PopFrameData(frameId, m_cmds);
            // Popped commands are dropped when the player's actor isn't found.
            if (m_cmds.Count > 0 && Context.actorMgr.GetActorById(player.ActorId) is { } actor)
                AddCmdData(CollectionsMarshal.AsSpan(m_cmds), actor);
        }
    }
}
