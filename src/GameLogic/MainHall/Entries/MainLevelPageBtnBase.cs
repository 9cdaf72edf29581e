using Engine;
using ResDef;

namespace Q9Game;

/// <summary>
/// Base class of the buttons on the home screen that open a function. Each feature defines when its button is shown, when it has a red dot
/// and what it opens. The home screen lists the classes in their order. The node has the name of the function.
/// </summary>
/// <param name="activity">Activity that must be open too, if any.</param>
public abstract class MainLevelPageBtnBase(FuncType funcType, ActivityType? activity = null) : UIEventItem<MainLevelPageBtnBase>
{
    private const string c_plainIcon = "icon_gift";
    private const uint c_raysEffect = 112;
    private const int c_rewardSound = 4;

    /// <summary>Heights of the button, without and with a countdown.</summary>
    private const float c_height = 92, c_heightWithClock = 112;

    private Image m_imgBg, m_imgIcon;
    private ZorText m_textName, m_textTime;
    private SceneObject m_tfRedPoint, m_tfEffect, m_goNamePlate;
    private Transform m_tfRays;
    private GameTimer? m_gameTimer, m_endTimer;
    private bool m_hasShown;

    public FuncType FType => funcType;

    protected FuncOpenConfig? Cfg => FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)FType);

    protected bool IsFuncOpen => FuncOpenMgr.Instance.CheckFuncOpen(FType);

    protected bool IsActivityOpen
    {
        get
        {
            if (activity is not { } type)
                return true;

            return StaysAfterEnd ? ActivityDataMgr.Instance.IsActivtyOpenAndDelay(type) : ActivityDataMgr.Instance.IsActivtyOpen(type);
        }
    }

    /// <summary>Whether the button is shown. Only read while a role is logged in.</summary>
    protected virtual bool IsShown => IsFuncOpen && IsActivityOpen;

    /// <summary>Whether the button has a red dot. Only read while it is shown.</summary>
    protected virtual bool IsRed => false;

    /// <summary>Events that refresh the button, in addition to changes of level, open functions and activities.</summary>
    protected virtual int[] Events => [];

    /// <summary>Whether the button stays visible for the activity's delay time after its end.</summary>
    protected virtual bool StaysAfterEnd => false;

    /// <summary>Whether a glow effect highlights the button.</summary>
    protected virtual bool HasGlow => false;

    /// <summary>Whether rotating rays are shown behind the button.</summary>
    protected virtual bool HasRays => false;

    protected virtual bool HasGoldenName => false;

    /// <summary>Whether a tap sounds like a reward, as for the first purchase.</summary>
    protected virtual bool SoundsLikeReward => false;

    /// <summary>Whether the button refreshes every second while it is shown.</summary>
    protected virtual bool RefreshesEverySecond => false;

    /// <summary>Seconds of a countdown below the name; 0 for none. Requires <see cref="RefreshesEverySecond"/>.</summary>
    protected virtual int SecondsLeft => 0;

    /// <summary>Server time of an extra refresh, such as the end of the offer; 0 for none.</summary>
    protected virtual long RefreshTime => 0;

    protected virtual string? Icon => Cfg?.FuncIcon;

    protected virtual string? Caption => Cfg?.FuncName;

    /// <summary>Whether the function has a tab, to which the icon of its announcement flies.</summary>
    private bool HasTab => Array.Exists(HomeTab.All, tab => tab.Func == FType);

    /// <summary>Creates a button of each class, in this order.</summary>
    public static List<MainLevelPageBtnBase> CreateAll(UIWindowBase owner, Type[] classes, Transform parent, SceneObject template)
    {
        var made = classes.Select(type => owner.CreateWidgetOfClass<MainLevelPageBtnBase>(type, parent, template));
        List<MainLevelPageBtnBase> buttons = [.. made.OfType<MainLevelPageBtnBase>()];
        buttons.ForEach(static button => button.Refresh());
        return buttons;
    }

    /// <summary>Refreshes the button, and reports if it has appeared or disappeared.</summary>
    public void CheckFuncOpen()
    {
        var wasShown = Visible;
        Refresh();
        if (Visible != wasShown)
            GameEvent.Get<ILevelUI>().OnRefreshMainLevelPageBtn();
    }

    protected abstract void Open();

    protected virtual void OnFirstShown()
    {
    }

    protected sealed override void BindMemberProperty()
    {
        gameObject.Name = FType.ToString(); // tours find it by this name
        if (!HasTab)
            FuncOpenMgr.Instance.AddTransform(FType, transform);

        m_tfEffect.SetActive(HasGlow);
        if (HasRays)
            CreateUIEffect(c_raysEffect, m_tfRays);

        if (HasGoldenName)
            GildName();

        if (Cfg is { } cfg)
            ApplyConfig(cfg);

        if (SoundsLikeReward)
            gameObject.GetOrAdd<UIButtonSound>().clickSound = c_rewardSound;

        BindClickEvent(_ =>
        {
            Open();
            if (IsCreated)
                CheckFuncOpen();
        });
    }

    protected sealed override void RegisterEvent() => WatchUIEvents(
        CheckFuncOpen,
        [
            IFuncOpenLogic_Event.OnFuncOpenDataChange, IActorLogicEvent_Event.OnMainPlayerLevelChange, ICommUI_Event.OnActivityOpenChg,
            IFuLiZhongXinUI_Event.UpdateFuLiZhongXinData, .. Events,
        ]);

    protected override void OnDestroy()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_endTimer);
        if (!HasTab)
            FuncOpenMgr.Instance.RemoveTransform(FType);
    }

    /// <summary>Writes the name in gold on a stroke of ink.</summary>
    private void GildName()
    {
        m_goNamePlate.SetActive(true);
        m_textName.Color = UICommonCfg.ParseColor("ffdb5c");
        DUIUitl.SetOutLineColor(m_textName.Transform, UICommonCfg.ParseColor("2b2622"));
    }

    private void ApplyConfig(FuncOpenConfig cfg)
    {
        if (!string.IsNullOrEmpty(cfg.FuncBottom))
            UICommonCfg.SetSprite(m_imgBg, cfg.FuncBottom);

        m_imgBg.Transform.LocalScale = new(cfg.FuncBottomScale == 0 ? 1 : cfg.FuncBottomScale);
        m_imgIcon.Transform.LocalScale = new(cfg.FuncIconScale == 0 ? 1 : cfg.FuncIconScale);
    }

    /// <summary>Shows the countdown below the name, for which the button becomes higher.</summary>
    private void ShowCountdown(int left)
    {
        m_textTime.SetActive(left > 0);
        transform.SizeDelta = transform.SizeDelta with { Y = left > 0 ? c_heightWithClock : c_height };
        if (left > 0)
            m_textTime.Text = TimeUtil.GetFormatTime(left, FormatTimeType.DayToHourMinSecType, ":");
    }

    private void Refresh()
    {
        Show(DataCenterSys.Instance.m_curPlayerData is not null && IsShown && !FuLiZhongXinDataMgr.Instance.IsHaveActivity(FType));
        if (!Visible || !RefreshesEverySecond)
            GameTimerMgr.Instance.DestroyTimer(ref m_gameTimer);
        else if (m_gameTimer is null)
            GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_gameTimer, name, 1, CheckFuncOpen);

        GameTimerMgr.Instance.DestroyTimer(ref m_endTimer);
        if (!Visible)
            return;

        if (RefreshTime != 0)
        {
            var wait = Math.Max(1, RefreshTime - TimeUtil.GetServerSeconds());
            GameTimerMgr.Instance.CreateUnscaleLoopTimer(ref m_endTimer, name, wait, CheckFuncOpen);
        }

        UICommonCfg.SetSprite(m_imgIcon, Icon is { Length: > 0 } icon ? icon : c_plainIcon);
        m_textName.Text = Caption ?? "";
        m_tfRedPoint.SetActive(IsRed);
        ShowCountdown(SecondsLeft);
        if (m_hasShown)
            return;

        m_hasShown = true;
        OnFirstShown();
    }
}
