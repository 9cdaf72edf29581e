namespace BattleCore;

/// <summary>What the host hands to a battle to start its level. The parameters of a game mode join with that mode.</summary>
public sealed class StartLevelParam
{
    public LevelLogicType LevelType;
    public uint m_levelID;
    public uint m_levelDiffcult;

    /// <summary>Record every frame's commands, for the server's check and for replays.</summary>
    public bool m_needRecordInputSet;
    public bool m_isAutoFinish;
}
