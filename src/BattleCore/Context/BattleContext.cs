using BattleCore.Physics2D;
using ZorGame;

namespace BattleCore;

/// <summary>
/// The state of one battle, and the way for all parts of the simulation to access each other. Nothing that a battle changes is in
/// a static field, so that several battles can run at the same time.
/// </summary>
public sealed class BattleContext
{
    private static IBattleCoreDriver? s_driver;
    [ThreadStatic] private static IBattleCoreDriver? t_driver;
    private volatile bool m_isJobStatus;
    private uint m_nextSkillGID = 1;
    private uint m_nextHandleGID = 1;

    /// <summary>Length of a frame in seconds.</summary>
    public FP deltaTime;
    public int fps;

    /// <summary>How rarely actors other than players are updated. 2: in every fourth frame; otherwise in every second.</summary>
    public byte skipFrameMode;

    /// <summary>Actors other than players are updated once in this number of frames, with a time step that is longer accordingly.</summary>
    public FP skipFrameRatio;

    /// <summary>Battle time in seconds, updated at the start of each frame.</summary>
    public FP time;

    // Set by Init and by the battle's constructor, before anything reads them.
    public Battle battle = null!;
    public PhyWorld world = null!;
    public TSRandom random = null!;
    public ActorEntityMgr actorMgr = null!;
    public MoveAgentMgr agentMgr = null!;
    public BattleInput input = null!;
    public bool IsSkillEditor;
    public FTimerMgr timerMgr = null!;
    public SkillDamageHelper damageHelper = null!;
    public SkillShootUtil shootUtil = null!;
    public BulletMgr bulletMgr = null!;

    /// <summary>Null until the level has started.</summary>
    public BattleLevelLogic? logic;
    public BattleLevel battleLevel = null!;
    public BattleContextGlobalAttr globalAttr = null!;
    public LevelMapGrid2dMgr levelMapGrid2dMgr = null!;
    public LevelMapGridLinkMgr levelMapGridLinkMgr = null!;
    public ActorSnapshotMgr actorSnapshotMgr = null!;

    /// <summary>False for hosts without worker threads: the frame's job then runs inline.</summary>
    public bool IsSupportJob = true;
    public BattleStat battleStat = null!;

    /// <summary>True for a shadow battle, which checks another one.</summary>
    public bool isStepDebugBattle;
    public bool IsBattleFinish;

    /// <summary>Players fight each other. No game mode sets it so far.</summary>
    public bool IsPvpBattle;

    public static IBattleCoreDriver Driver
    {
        get => t_driver ?? s_driver ?? throw new InvalidOperationException("the battle core has no driver yet");
        set => s_driver = value;
    }

    /// <summary>The driver of the current thread; it overrides the one of the process.</summary>
    internal static IBattleCoreDriver ThreadDriver
    {
        set => t_driver = value;
    }

    /// <summary>The driver for everything that all battles of the process share.</summary>
    internal static IBattleCoreDriver SharedDriver => s_driver ?? Driver;

    public int randomSeed { get; private set; }

    public EntityVisualFactory visualFactory { get; } = new();

    public BattleLevelLogicFactory levelLogicFactory { get; } = new();

    /// <summary>Triggered skills of destroyed actors whose bullets still exist.</summary>
    public List<SkillRepeatMgr> waitFreeRepeatMgrs { get; } = [];

    /// <summary>The battle's object pools.</summary>
    public FMemPoolMgr pools { get; } = new();

    /// <summary>True while the frame's job runs on another thread: views must not be called then.</summary>
    public bool IsJobStatus
    {
        get => m_isJobStatus;
        set => m_isJobStatus = value;
    }

    public void Init(int frameRate, int randSeed, byte skipMode)
    {
        randomSeed = randSeed;
        random = new TSRandom(randSeed);
        world = new PhyWorld(BattleLayer.WalkerLayer);
        deltaTime = FP.One / frameRate;
        IsSkillEditor = false;
        fps = frameRate;
        skipFrameMode = skipMode;
        skipFrameRatio = skipMode == 2 ? 4 : 2;
        BLogger.Info("create battle context, fps:{0}", frameRate);
    }

    public uint AllocNextSkillGID() => m_nextSkillGID++;

    /// <summary>Returns a new id for an element of a skill, by which its view identifies it.</summary>
    public uint AllocNextHandleGID() => m_nextHandleGID++;
}
