using BattleCore.Physics2D;
using ZorGame;

namespace BattleCore;

/// <summary>
/// The state of one battle, through which every part of the simulation reaches every other. Whatever a battle changes
/// hangs here and never in a static field, so that battles can run beside each other.
/// </summary>
public sealed class BattleContext
{
    private static IBattleCoreDriver? s_driver;
    [ThreadStatic] private static IBattleCoreDriver? t_driver;
    private volatile bool m_isJobStatus;
    private uint m_nextSkillGID = 1;
    private uint m_nextHandleGID = 1;

    /// <summary>Seconds of one frame.</summary>
    public FP deltaTime;
    public int fps;

    public int randomSeed { get; private set; }
    public byte skipFrameMode;

    /// <summary>Actors other than players are stepped once in this many frames, with a time step as much longer.</summary>
    public FP skipFrameRatio;

    /// <summary>Battle time in seconds, set at the start of every frame.</summary>
    public FP time;

    // Filled by Init and by the battle that is built on the context, before anything runs that reads them.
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

    /// <summary>Missing until the level has started.</summary>
    public BattleLevelLogic? logic;
    public BattleLevel battleLevel = null!;
    public BattleContextGlobalAttr globalAttr = null!;
    public LevelMapGrid2dMgr levelMapGrid2dMgr = null!;
    public LevelMapGridLinkMgr levelMapGridLinkMgr = null!;
    public ActorSnapshotMgr actorSnapshotMgr = null!;

    /// <summary>Cleared by hosts without worker threads; the frame job then runs inline.</summary>
    public bool IsSupportJob = true;
    public BattleStat battleStat = null!;

    /// <summary>Set on the shadow battle that checks another one.</summary>
    public bool isStepDebugBattle;
    public bool IsBattleFinish;
    public bool IsPvpBattle;

    public static IBattleCoreDriver Driver
    {
        get => t_driver ?? s_driver ?? throw new InvalidOperationException("the battle core has no driver yet");
        set => s_driver = value;
    }

    /// <summary>Goes before the process's driver, on the thread that sets it.</summary>
    internal static IBattleCoreDriver ThreadDriver
    {
        set => t_driver = value;
    }

    /// <summary>For what all battles of the process share.</summary>
    internal static IBattleCoreDriver SharedDriver => s_driver ?? Driver;

    public EntityVisualFactory visualFactory { get; } = new();

    public BattleLevelLogicFactory levelLogicFactory { get; } = new();

    /// <summary>Triggered skills whose actor is gone, but whose bullets still fly.</summary>
    public List<SkillRepeatMgr> waitFreeRepeatMgrs { get; } = [];

    /// <summary>The battle's own pools of objects that come and go.</summary>
    public FMemPoolMgr pools { get; } = new();

    /// <summary>The frame's job runs on another thread just now: views must not be called.</summary>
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

    /// <summary>For an element of a skill, by which its view knows it.</summary>
    public uint AllocNextHandleGID() => m_nextHandleGID++;
}
