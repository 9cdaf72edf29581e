using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Base class of a mode's entry, with picture, name, time and red dot. A locked one shows how to unlock it. The node has the name of the function.
/// </summary>
public abstract class PlayModeItem : UIEventItem<PlayModeItem>
{
    protected Image m_imgBanner;
    protected ZorText m_textTitle;
    private ZorText m_textHint;
    private SceneObject m_goLockIcon, m_goRedPoint;
    private GameTimer? m_activeTimer;

    protected ChallengeActivityCfg Cfg { get; private set; } = new();

    protected FuncType Func => (FuncType)Cfg.ChallengeID;

    protected FuncOpenConfig? FuncCfg => FuncOpenCfgMgr.Instance.GetFuncOpenCfg(Cfg.ChallengeID);

    public virtual void Init(ChallengeActivityCfg cfg)
    {
        Cfg = cfg;
        gameObject.Name = Func.ToString(); // tours find it by this name
        m_textTitle.Text = FuncCfg?.FuncName ?? "";
        UICommonCfg.SetSprite(m_imgBanner, cfg.Bg);
        RefreshState();
        RefreshRed();
    }

    protected override void BindMemberProperty() => BindClickEvent(_ => MainActivityDataMgr.Instance.OpenMode(Func));

    protected override void RegisterEvent() => AddUIEvent(IMainActivityUI_Event.RefreshMainActivityRed, RefreshRed);

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_activeTimer);

    /// <param name="isGray">Whether the mode is locked or not on.</param>
    protected virtual void SetGray(bool isGray) => UISpriteHelper.Instance.SetGray(m_imgBanner, isGray);

    protected virtual string Describe(ModeTime time) => time.Describe();

    private void RefreshRed() => m_goRedPoint.SetActive(MainActivityDataMgr.Instance.IsActRed(Func));

    private void RefreshState()
    {
        var isOpen = FuncOpenMgr.Instance.CheckFuncOpen(Func);
        var time = MainActivityDataMgr.Instance.GetModeTime(Func);
        gameObject.Get<Button>()!.Interactable = isOpen;
        m_goLockIcon.SetActive(!isOpen);
        SetGray(!isOpen || !time.IsOn);
        m_textHint.Text = isOpen ? Describe(time) : FuncCfg?.NotOpenTipsDesc ?? "";
        if (time.Seconds < 1)
            GameTimerMgr.Instance.DestroyTimer(ref m_activeTimer);
        else if (m_activeTimer is null)
            GameTimerMgr.Instance.CreateLoopTimer(ref m_activeTimer, $"ActiveChallenge{Cfg.ChallengeID}", 1, Tick);
    }

    private void Tick()
    {
        if (gameObject.ActiveInHierarchy)
            RefreshState();
    }
}
