/*
 * Connects the local controls and the battle's frame loop to the relay. AddInputCmd and LateUpdate
 * only hand commands to the client. For a frame to be run, CollectInput takes the relayed commands
 * from the frame store and adds them for each player's entity, and AfterRunCmd tells the store
 * that the frame has ended. BindSource has to be called before any of this.
 */
using ZorGame;

namespace BattleCore;

/// <summary>Passes the commands of all players from the relay to the battle. Local commands are uploaded and run when they come back.</summary>
public sealed class BattleRelayInput : BattleRuntimeInput
{
    private readonly BattleFrameCmd m_moveCmd = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_MOVE);
    private readonly BattleFrameCmd m_stopMoveCmd = FProtoUtil.BuildFrameCmdData(FrameCmdType.FRAME_CMD_STOP_MOVE);
    private BattleClient m_client = null!;
    private RelayFrameDataSet m_source = null!;

    public void BindSource(BattleClient client, RelayFrameDataSet source)
    {
        m_client = client;
        m_source = source;
    }

    public override void AddInputCmd(BattleFrameCmd cmdData, ActorEntity? entity) => m_client.SendFrameCmdData(cmdData);

    /// <summary>Sends the joystick's state to the relay in every host frame.</summary>
    public override void LateUpdate()
    {
        if (!IsTouched)
        {
            // The client refuses commands outside StatusBattle, so nothing is queued before the
            // battle runs.
            m_client.SendFrameCmdData(m_stopMoveCmd);
            return;
        }

        m_moveCmd.Data.Move!.MoveDegree = DirDegree100;
        m_client.SendFrameCmdData(m_moveCmd);
    }

    protected override void CollectInput(uint frameId)
    {
        var frame = m_source.GetFrameData(frameId);
        foreach (var player in frame.PlayerFrameData.AsSpan(0, frame.PlayerCount))
        {
            var entity = FindPlayerEntity(player.PlayerID);
            if (!ActorEntityHelper.Exists(entity))
            {
                BLogger.Warning("FindPlayerEntity failed: {0}", player.PlayerID);
                continue;
            }

            AddCmdData(player.FrameCmdData.AsSpan(0, player.FrameCmdCount), entity);
        }
    }

    protected override void AfterRunCmd(uint frameId) => m_source.EndFrame(frameId);

    private ActorEntity? FindPlayerEntity(byte playerId)
    {
        var roleId = m_source.GetRoleId(playerId);
        // A role id of 0 gives no entity; CollectInput then logs a warning and skips that player's
        // commands, while those of the others are still added.
        return roleId == 0 ? null : Context.actorMgr.FindPlayerEntityByRoleId(roleId);
    }
}
