using BattleCore;

namespace Q9Game;

/// <summary>Enters and leaves battles.</summary>
public sealed class BattleSys : BaseLogicSys<BattleSys>, IRelayBattleHost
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

    public RelayBattleMgr RelayMgr { get; }

    /// <summary>The number of the latest start: what an older one still asks for comes too late.</summary>
    public uint BattleSeq { get; private set; }

    public bool IsExitingHome => m_levelMgr is { m_status: LevelStatus.StatusWaitExitHome };

    public BattleSys() => RelayMgr = new RelayBattleMgr(this);

    public override void OnLateUpdate() => RelayMgr.OnLateUpdate();

    /// <summary>Once per frame, when the simulation has taken its steps.</summary>
    public void OnAfterCoreUpdate() => RelayMgr.Update();

    public void CancelLevelByRelay(uint battleSeq)
    {
        if (battleSeq != BattleSeq)
        {
            DLogger.EditorFatal("Invalid battle seq: {0}, {1}", battleSeq, BattleSeq);
            return;
        }

        BattleSeq++;
        StopBattle(BattleEndReason.Reason_Player_GiveUp);
    }

    public void StopBattle(BattleEndReason reason)
    {
        DLogger.Log(DLogLevel.INFO, "battle stops: {0}", reason);
        m_levelMgr = null;
        RelayMgr.Reset();
    }

    public bool IsInBattle() => m_levelMgr is not null || GameRuntime.IsSkillEditor;

    public bool IsGodTree() => m_chapterType == c_godTreeChapter;

    public void AddBattleGM(string gm)
    {
        if (!ZorPlatform.m_isSdk) BattleGms.Add(gm);
    }
}
