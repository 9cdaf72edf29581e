using BattleCore;
using net;
using ProtoBase;

namespace PracticeServer;

/// <summary>Replays a team battle from the frames that the relay has sent, so that nobody can submit what his teammates didn't do.</summary>
/// <param name="frames">In serialized form.</param>
internal sealed class RelayedInput(byte[][] frames, CSBattleLevelStartParam start) : BattleInput
{
    private readonly CSRelaySyncOneFrameData m_frame = new();
    private readonly PbStack m_stack = new();

    protected override void CollectInput(uint frameId)
    {
        var bytes = frames[frameId - 1];
        m_frame.unpack(new PbReadBuf(bytes, bytes.Length), 0, m_stack);
        foreach (var player in m_frame.PlayerFrameData.AsSpan(0, m_frame.PlayerCount))
        {
            // The relay numbers the players from 1, in their order in the battle.
            var hero = Context.actorMgr.FindPlayerEntityByRoleId(start.PlayerData[player.PlayerID - 1].BaseData.RoleID);
            if (hero is not null)
                AddCmdData(player.FrameCmdData.AsSpan(0, player.FrameCmdCount), hero);
        }
    }
}
