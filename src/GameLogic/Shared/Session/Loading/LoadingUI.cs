using Engine;

namespace Q9Game;

/// <summary>The loading screen. The code that opens it does the loading and reports the progress.</summary>
public sealed class LoadingUI : UIWindowTpl<LoadingUI>
{
    /// <summary>Seconds from the opening to the loading action, and from the end of the loading to the closing.</summary>
    private const float c_startDelay = 0.2f, c_closeDelay = 0.1f;

    private Image m_imgLoading;
    private ZorText m_textTips;
    private Slider m_sliderProgress;
    private GameTimer? m_loadTimer, m_closeTimer;

    public override UIWindowType GetWindowType() => UIWindowType.WindowTop;

    public override bool IsFixedUI() => true;

    public override bool IsCanClear() => false;

    /// <param name="loadAction">Called once the loading screen is visible.</param>
    public void Init(Action? loadAction)
    {
        DestroyTimers();
        if (loadAction is not null)
            m_loadTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("start load", c_startDelay, () => StartLoading(loadAction));
    }

    /// <summary>Closes the loading screen, unless another loading action is already scheduled.</summary>
    public void FinishLoad()
    {
        if (m_loadTimer is not null)
            return;

        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
        m_closeTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("load finish", c_closeDelay, Close);
    }

    protected override void BindMemberProperty()
    {
        m_sliderProgress.SceneObject.SetActive(false);
        UIReleaseTextureHelper.SetReleaseLogo(m_imgLoading, "loading", makePixelPerfect: false);
    }

    protected override void RegisterEvent()
    {
        AddUIEvent<uint, uint>(ICommUI_Event.UpdateLoadingUIProgress, SetProgress);
        AddUIEvent<string>(ICommUI_Event.UpdateLoadingUITips, tips => m_textTips.Text = tips);
    }

    protected override void OnDestroy()
    {
        DestroyTimers();
        UIReleaseTextureHelper.CancelSetTexture(m_imgLoading);
        DEventLogReport.EndLoadingUi();
    }

    private void StartLoading(Action loadAction)
    {
        m_loadTimer = null;
        DEventLogReport.StartLoadingUi();
        loadAction();
    }

    private void SetProgress(uint curValue, uint maxValue)
    {
        m_sliderProgress.Min = 0;
        m_sliderProgress.Max = maxValue;
        m_sliderProgress.Value = curValue;
        m_sliderProgress.SceneObject.SetActive(true);
    }

    private void DestroyTimers()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_loadTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_closeTimer);
    }
}
