using BattleCore;
using Engine;
using ResDef;
using LevelBaseConfig = ResDef.LevelBaseConfig;

namespace Q9Game;

/// <summary>The player's current battle: its start, its state and its end.</summary>
public sealed partial class BattleSys : BaseLogicSys<BattleSys>, IRelayBattleHost
{
    private static readonly string[] s_rootNames = ["ActorRoot", "ObstacleRoot", "CollectRoot", "DamageTipRoot"];

    private bool m_isInBattle, m_isSingleMode, m_isVisitMode;

    public BattleSys()
    {
        m_levelMgr = new LevelMgr();
        RelayMgr = new RelayBattleMgr(this);
    }

    public LevelMgr m_levelMgr { get; }

    public RelayBattleMgr RelayMgr { get; }

    public LevelLogicVisual LogicVisual { get; } = new();

    public CameraMgr CameraMgr { get; } = new();

    /// <summary>Root of all scene objects of battles.</summary>
    public SceneObject GoBattleRoot { get; private set; } = null!;

    public SceneObject GoActorRoot { get; private set; } = null!;

    public Transform TransBattleRoot => GoBattleRoot.Transform;

    public Transform TransActorRoot => GoActorRoot.Transform;

    public Transform TransSceneRoot { get; private set; } = null!;

    public Transform TransCollectItemRoot { get; private set; } = null!;

    public Transform TransDamageTipRoot { get; private set; } = null!;

    /// <summary>The level and its chapter stay known after the battle, until the next one.</summary>
    public LevelBaseConfig? m_curLevelCfg { get; private set; }

    /// <inheritdoc cref="m_curLevelCfg"/>
    public ChapterConfig? m_curChapterCfg { get; private set; }

    /// <summary>0 outside battles.</summary>
    public uint m_currLevelID { get; private set; }

    public LevelLogicType m_curLevelType { get; private set; }

    /// <summary>Skills are chosen automatically until the battle is left.</summary>
    public bool IsAutoSelec { get; set; }

    /// <summary>Skills are offered on the quick panel.</summary>
    public bool IsQuickSelecPanel { get; private set; }

    /// <summary>The player had teammates when the level started.</summary>
    public bool HasTeammate { get; private set; }

    /// <summary>The battle runs without the server.</summary>
    public bool IsClientOnly { get; private set; }

    /// <summary>No result is requested: the battle runs without the server or is a replay.</summary>
    public bool IsWithoutServer => IsClientOnly || m_isVisitMode;

    /// <summary>Suppresses the skill choice at level-ups, for testers.</summary>
    public bool m_isIgnoreLearnSkill;

    /// <summary>True when the player has switched off the close-up of ultimate skills, whatever the name says.</summary>
    public bool m_isOnShowJueJi;

    /// <summary>Effects of heroes' skills are drawn transparent.</summary>
    public bool m_isEffectTransparent;

    /// <summary>Test commands that are sent again at the start of each battle, until a battle is left.</summary>
    public List<string> BattleGms { get; } = [];

    /// <summary>The server's result is on the screen.</summary>
    public bool IsExitingHome => m_levelMgr.Status == LevelStatus.StatusWaitExitHome;

    /// <summary>The battle's result was requested from the server.</summary>
    public bool IsSubmitted => m_levelMgr.Status >= LevelStatus.StatusWaitFinLevel;

    public override bool OnInit()
    {
        m_levelMgr.Init();
        GoBattleRoot = new SceneObject("BattleRoot");
        GoBattleRoot.KeepAcrossScenes();
        var children = Array.ConvertAll(s_rootNames, name => new SceneObject(name, TransBattleRoot));
        GoActorRoot = children[0];
        TransSceneRoot = children[1].Transform;
        TransCollectItemRoot = children[2].Transform;
        TransDamageTipRoot = children[3].Transform;
        return true;
    }

    public override void OnUpdate()
    {
        PauseIfDue();
        m_levelMgr.OnUpdate();
    }

    public override void OnLateUpdate() => RelayMgr.OnLateUpdate();

    /// <summary>Updates the relay connection. Called once per frame, after the steps of the simulation.</summary>
    public void OnAfterCoreUpdate() => RelayMgr.Update();

    public bool IsInBattle() => m_isInBattle || GameRuntime.IsSkillEditor;

    public bool IsSingle() => m_isInBattle && m_isSingleMode;

    public bool IsMulti() => m_isInBattle && !m_isSingleMode;

    public void InitBattleBaseState(bool isSingle, bool isVisit)
    {
        m_isInBattle = true;
        m_isSingleMode = isSingle;
        m_isVisitMode = isVisit;
    }

    public void ClearBattleBaseState() => m_isInBattle = m_isSingleMode = m_isVisitMode = false;

    /// <summary>The local hero's entity in the simulation; null outside battles.</summary>
    public ActorEntity? GetMainPlayerEntity() => BattleCoreSys.Instance.GetCurrCtrlEntity();

    /// <summary>Index of the pictures that this build shows, where a map has several.</summary>
    public static int GetPackageMapResIndex() => int.TryParse(DZorLib.GetSdkCfg("PkgMapResIdx"), out var idx) ? idx : 0;

    /// <summary>Keeps a test command for the start of later battles.</summary>
    public void AddBattleGM(string gm)
    {
        if (!ZorPlatform.m_isSdk)
            BattleGms.Add(gm);
    }
}
