namespace Q9Game;

/// <summary>Enters and leaves battles.</summary>
public sealed class BattleSys : BaseLogicSys<BattleSys>
{
    private const int c_godTreeChapter = 8;

    /// <summary>None outside battles.</summary>
    public LevelMgr? m_levelMgr;

    /// <summary>0 outside battles.</summary>
    public int m_chapterType;

    /// <summary>Levels offer no skills, so that a tester isn't asked.</summary>
    public bool m_isIgnoreLearnSkill;

    /// <summary>The player doesn't want to see his ultimate skills up close.</summary>
    public bool m_isOnShowJueJi;

    /// <summary>What the hero's own skills paint hides less.</summary>
    public bool m_isEffectTransparent;

    /// <summary>Commands that every battle begins with until the player leaves battle.</summary>
    public List<string> BattleGms { get; } = [];

    public CameraMgr CameraMgr { get; } = new();

    public bool IsInBattle() => m_levelMgr is not null || GameRuntime.IsSkillEditor;

    public bool IsGodTree() => m_chapterType == c_godTreeChapter;

    public void AddBattleGM(string gm)
    {
        if (!ZorPlatform.m_isSdk) BattleGms.Add(gm);
    }
}
