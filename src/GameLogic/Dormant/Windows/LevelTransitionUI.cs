using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Covers the screen while a scene is replaced, and fades out when the next one has loaded.</summary>
public sealed class LevelTransitionUI : UIWindow
{
    /// <summary>Fading out takes this many times as long as <see cref="m_speed"/>.</summary>
    private const float c_fadeOutFactor = 1.5f;

    /// <summary>Seconds after the time of fading out until the loading icon appears.</summary>
    private const float c_tipDelay = 0.2f;
    /// <summary>Angle in degrees that the loading icon turns in each period, and the period in seconds.</summary>
    private const float c_turn = -720, c_turnTime = 0.6f;

    /// <summary>Seconds for which the cover is shown before the load action starts.</summary>
    private readonly float m_speed = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.LevelTransitionSpeed);
    private Image m_imgBg;
    private SceneObject m_goTips;
    private Transform m_goImage;
    private Tween m_tween;
    private GameTimer? m_timer;
    private Action? m_loadAction;

    private float FadeOutTime => m_speed * c_fadeOutFactor;

    public override ModalType GetModalType() => ModalType.NoneType;

    public override bool IsFixedUI() => true;

    public override bool IsCanClear() => false;

    /// <param name="action">Called once the screen is covered; null keeps the previous action.</param>
    public void Init(Action? action)
    {
        m_loadAction = action ?? m_loadAction;
        m_tween.Cancel();
        m_tween = Tweens.Value(m_imgBg, 1, 1, m_speed, SetCoverAlpha).Unscaled().Then(() => m_loadAction?.Invoke());
    }

    public void FinishLoad()
    {
        m_tween.Cancel();
        m_tween = Tweens.Value(m_imgBg, 1, 0, FadeOutTime, SetCoverAlpha).Unscaled().Then(Close);
        GameTimerMgr.Instance.DestroyTimer(ref m_timer);
        m_goTips.SetActive(false);
    }

    protected override void BindMemberProperty() => m_goTips.SetActive(false);

    protected override void OnCreate() => m_timer = GameTimerMgr.Instance.CreateUnscaleOnceTimer(name, FadeOutTime + c_tipDelay, () =>
    {
        m_goTips.SetActive(true);
        Tweens.Rotate(m_goImage, new(0, 0, c_turn), c_turnTime).Loop().Unscaled();
    });

    protected override void OnDestroy() => GameTimerMgr.Instance.DestroyTimer(ref m_timer);

    private void SetCoverAlpha(float alpha) => m_imgBg.Color = Color.White with { A = alpha };
}
