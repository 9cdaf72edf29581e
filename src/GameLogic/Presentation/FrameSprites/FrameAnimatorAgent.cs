using Engine;

namespace Q9Game;

/// <summary>Plays the clips of a monster that is drawn frame by frame.</summary>
public sealed class FrameAnimatorAgent : IMemPoolObject
{
    /// <summary>Seconds for which a frame is shown, and between two checks whether the next one is due.</summary>
    private const float c_frameTime = 0.115f, c_checkInterval = c_frameTime / 4;

    /// <summary>Names of the clips, in the order of <see cref="FrameMonsterAnimState"/>.</summary>
    private static readonly string[] s_clipNames = ["idle", "run", "death", "skill1"];

    private readonly FrameClipBase[] m_animClipMap = [new(), new(), new(), new()];
    private SpriteRenderer? m_monster;
    private string m_curMonsterName = "";
    private GameTimer? m_gameTimer;
    private float m_prevFrameTime;
    private FrameMonsterAnimState m_curState;
    private Action? m_loaderAction;

    /// <summary>Number of the last load. Frames of an earlier one that arrive late are ignored.</summary>
    private int m_request;
    private bool m_isInit;

    public float SpeedScale { get; set; } = 1;

    private FrameClipBase CurrClip => m_animClipMap[(int)m_curState];

    public void InitFromPool()
    {
    }

    public void Destroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        Reset("", null);
        m_monster = null;
    }

    /// <summary>Loads a monster's frames. Until they are loaded, the clip can't be changed.</summary>
    public void Init(string monsterName, Action? loaderAction)
    {
        Reset(monsterName, loaderAction);
        var request = m_request;
        FrameSpriteManager.Instance.InitFrameSpritePool(monsterName, pool =>
        {
            if (request == m_request)
                InitCallback(pool);
        });
    }

    public void BindMonsterSpriteRender(SpriteRenderer? renderer)
    {
        m_monster = renderer;
        SetFirstFrame();
    }

    public void StartAnim()
    {
        if (m_gameTimer is null)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_gameTimer, nameof(FrameAnimator), c_checkInterval, UpdateTimer);
    }

    /// <summary>Selects the clip for a changed parameter of <see cref="AnimatorParamDefine"/>.</summary>
    public void SwitchAnim(int id, int value) =>
        DoSwitchAnim(id == AnimatorParamDefine.SkillIndex && value == 1 ? FrameMonsterAnimState.Skill_1 : FrameMonsterAnimState.Move);

    public void SwitchAnim(int id, bool value) => DoSwitchAnim(
        id == AnimatorParamDefine.Death && value ? FrameMonsterAnimState.Die
        : id == AnimatorParamDefine.Death || id == AnimatorParamDefine.Show ? FrameMonsterAnimState.Idle
        : FrameMonsterAnimState.Move);

    public void DoSwitchAnim(FrameMonsterAnimState state)
    {
        if (!m_isInit || state == m_curState)
            return;

        CurrClip.Leave();
        m_curState = state;
    }

    private void InitCallback(FrameSpritePool pool)
    {
        for (var i = 0; i < m_animClipMap.Length; i++)
            m_animClipMap[i].InitClip(pool.GetSpriteList(s_clipNames[i])!, pool.IsLoop(s_clipNames[i]));

        m_isInit = true;
        m_loaderAction?.Invoke();
        SetFirstFrame();
    }

    private void SetFirstFrame()
    {
        if (!m_isInit)
            return;

        m_curState = FrameMonsterAnimState.Idle;
        if (CurrClip.GetNext() is { } first)
            m_monster.OrNull()?.Sprite = first;
        else
            DLogger.Warning("monster:{0} not find animation default idle clip", m_curMonsterName);
    }

    private void UpdateTimer()
    {
        if (!m_isInit || m_monster == null || CurrClip.IsStop() || (GameTime.time - m_prevFrameTime) * SpeedScale <= c_frameTime)
            return;

        if (CurrClip.GetNext() is { } next)
            m_monster.Sprite = next;

        m_prevFrameTime = GameTime.time;
    }

    private void Reset(string monsterName, Action? loaderAction)
    {
        m_request++;
        foreach (var clip in m_animClipMap)
            clip.OnDestory();

        m_curMonsterName = monsterName;
        m_loaderAction = loaderAction;
        m_isInit = false;
        m_curState = FrameMonsterAnimState.Idle;
        m_prevFrameTime = 0;
        SpeedScale = 1;
    }
}
