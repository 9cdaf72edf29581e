using ProtoBase;
using ZorGame;

namespace BattleCore;

/// <summary>
/// The recorded commands of a battle. With the start parameters and the seed, the simulation can repeat the battle: for replays,
/// and for the server's check of the result.
/// </summary>
public sealed class InputCmdDataSet
{
    /// <summary>Maximum number of commands per player in a record, not counting moves.</summary>
    public const int MaxFrameCmdCnt = InputFrameOnePlayerData.MaxOtherFrameCount;

    private const int c_formatVersion = 1;

    private readonly List<InputCmdDataPlayerSet> m_allPlayerSet = [];
    private readonly BattleStepFrameInputData m_stepFrameInputData = new();
    private readonly PbStack m_stack = new();
    private uint m_currFrameId;
    private InputCmdDataPlayerSet? m_currPlayerSet;

    /// <summary>The last recorded frame, which is also the length of a replay.</summary>
    public uint TotalRunFrameCount { get; set; }

    public IReadOnlyList<InputCmdDataPlayerSet> AllPlayerSet => m_allPlayerSet;

    public void BeginFrameInput(uint frame, uint actorID)
    {
        m_currFrameId = frame;
        m_currPlayerSet = FindOrCreatePlayerSet(actorID);
    }

    /// <summary>Records a copy of the command for the current frame and player.</summary>
    public void AddCmd(BattleFrameCmd cmdData) => m_currPlayerSet?.AddCmd(m_currFrameId, cmdData);

    public void EndFrameInput() => m_currPlayerSet = null;

    /// <summary>The number of commands of each player, not counting moves.</summary>
    public List<int> GetFrameDataCnt() => m_allPlayerSet.ConvertAll(player => player.OtherCmdCount);

    public static int GetMaxFrameCmdCnt() => MaxFrameCmdCnt;

    /// <param name="totalMoveFrame">The number of moves written, for all players together.</param>
    public bool ToSerilizeData(PbWriteBuf writeBuff, out int totalMoveFrame)
    {
        totalMoveFrame = 0;
        var head = new InputFrameSaveData
        {
            Version = c_formatVersion,
            TotalRunFrameCount = TotalRunFrameCount,
            PlayerCount = (byte)m_allPlayerSet.Count,
        };
        // FProtoUtil.Check returns true for an error.
        if (FProtoUtil.Check(head.pack(writeBuff, 0, m_stack)))
            return false;

        foreach (var player in m_allPlayerSet)
        {
            if (!player.ToSerializeData(writeBuff, m_stack, out var moveFrameCount))
                return false;

            totalMoveFrame += moveFrameCount;
        }

        BLogger.Info("RunFrame:{0} HasMoveFrameCount:{1} size: {2}", TotalRunFrameCount, totalMoveFrame, writeBuff.getUsedSize());
        return true;
    }

    /// <summary>Reads a record into the set. If it returns false, the set is unusable.</summary>
    public bool FromSerilizeData(PbReadBuf readBuff)
    {
        m_allPlayerSet.Clear();
        var head = new InputFrameSaveData();
        if (FProtoUtil.Check(head.unpack(readBuff, 0, m_stack)) || head.Version != c_formatVersion)
            return false;

        m_currFrameId = 0;
        TotalRunFrameCount = head.TotalRunFrameCount;
        for (var i = 0; i < head.PlayerCount; i++)
        {
            var player = new InputCmdDataPlayerSet();
            if (!player.FromSerilizeData(readBuff, m_stack))
                return false;

            m_allPlayerSet.Add(player);
        }

        return true;
    }

    /// <summary>Whether the other recording contains the same input of the same players.</summary>
    public bool Compare(InputCmdDataSet next)
    {
        if (m_allPlayerSet.Count != next.m_allPlayerSet.Count)
            return false;

        for (var i = 0; i < m_allPlayerSet.Count; i++)
        {
            if (!m_allPlayerSet[i].Compare(next.m_allPlayerSet[i]))
                return false;
        }

        return true;
    }

    /// <summary>Writes the commands of one frame, which must be the last recorded one, for the shadow battle.</summary>
    public bool GetCurrStepSerilizeData(uint frameId, PbWriteBuf writeBuff)
    {
        if (m_allPlayerSet.Count > BattleStepFrameInputData.MaxPlayerCount)
        {
            BLogger.Warning("step input holds {0} players, not {1}", BattleStepFrameInputData.MaxPlayerCount, m_allPlayerSet.Count);
            return false;
        }

        var data = m_stepFrameInputData;
        data.FrameID = m_currFrameId;
        data.PlayerCount = (byte)m_allPlayerSet.Count;
        for (var i = 0; i < m_allPlayerSet.Count; i++)
            m_allPlayerSet[i].GetCurrStepInputData(frameId, data.PlayerData[i]);

        return !FProtoUtil.Check(data.pack(writeBuff, 0, m_stack));
    }

    private InputCmdDataPlayerSet FindOrCreatePlayerSet(uint actorId)
    {
        foreach (var player in m_allPlayerSet)
        {
            if (player.ActorId == actorId)
                return player;
        }

        var created = new InputCmdDataPlayerSet(actorId);
        m_allPlayerSet.Add(created);
        return created;
    }
}
