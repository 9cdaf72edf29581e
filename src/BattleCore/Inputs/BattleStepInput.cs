using ProtoBase;

namespace BattleCore;

/// <summary>Receives the commands of one frame at a time from another battle.</summary>
public sealed class BattleStepInput : BattleInput
{
    private readonly BattleStepFrameInputData m_inputData = new();
    private readonly PbStack m_stack = new();
    private bool m_inputValid;

    /// <summary>Sets the next frame's commands; null for none. False when the data is invalid.</summary>
    public bool SetFrameInputData(PbReadBuf? readBuff)
    {
        m_inputValid = false;
        if (readBuff is null)
            return true;

        m_inputValid = m_inputData.unpack(readBuff, 0, m_stack) == PbError.ErrorType.PB_NO_ERROR;
        return m_inputValid;
    }

    protected override void CollectInput(uint frameId)
    {
        if (!m_inputValid)
            return;

        foreach (var player in m_inputData.PlayerData.AsSpan(0, m_inputData.PlayerCount))
        {
            if (Context.actorMgr.GetActorById(player.ActorID) is { } actor)
                AddCmdData(player.CmdData.AsSpan(0, player.CmdCount), actor);
        }
    }

    protected override void OnEndFrame(uint frameId) => m_inputValid = false;
}
