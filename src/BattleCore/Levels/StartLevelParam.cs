namespace BattleCore;

/// <summary>Parameters with which the host starts a level. Each game mode reads its own part.</summary>
public sealed class StartLevelParam
{
    public LevelLogicType LevelType;
    public uint m_levelID;
    public uint m_levelDiffcult; // selects a row of GodTreeMapBaseConfig

    /// <summary>Record all commands, for the server's check and for replays.</summary>
    public bool m_needRecordInputSet;
    public bool m_isAutoFinish; // part of the record; the battle doesn't read it
    public readonly List<PlayerCreateParam> m_playerCreateParam = [];
    public WuJingParam? m_WuJingParam;
    public WorldBossParam? m_worldBossParam;
    public WuGuanZhengBaParam? m_wuGuanZhengBaParam;
    public RoyalBattleParam? m_royalBattleParam;
    public MysticalGrottoCsParam? m_mysticalGrottoCsParam;
    public GodTreeParam? m_godTreeParam;
    public EscortBattleParam? m_ecortBattleParam;
    public JianghuBossParam? m_jianghuBossParam;
    public ElementTowerParam? m_elementTowerParam;
    public JianghuTaskParam? m_jianghuTaskParam;
    public SkillEditorRunParam? SkillEditorParam;

    public int GetPlayerCnt() => m_playerCreateParam.Count;

    public PlayerCreateParam GetPlayerParam(int idx) => m_playerCreateParam[idx];

    public void AddPlayerCreateParam(PlayerCreateParam playerParam) => m_playerCreateParam.Add(playerParam);
}
