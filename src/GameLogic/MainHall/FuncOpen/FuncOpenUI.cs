/*
 * Runs in stages: the title grows into place, the icon appears after a short delay, and then it
 * flies to a button of the home screen, where the window closes. InitUI fills in the function and
 * starts the timers. The flight begins when the second timer ends or the background is tapped,
 * whichever is first, and OnUpdate moves the icon from then on. Timers and flight use unscaled
 * time, so a changed game speed doesn't affect them.
 */
using System.Numerics;
using Engine;
using ResDef;

namespace Q9Game;

/// <summary>Announces a newly unlocked function. Its icon then flies to the function's button.</summary>
public sealed class FuncOpenUI : UIWindow
{
    private const uint c_raysEffect = 80, c_burstEffect = 81;

    /// <summary>Delay in seconds until the icon appears, in real time.</summary>
    private const float c_reveal = 0.5f;

    /// <summary>Seconds in which the title grows to its place.</summary>
    private const float c_titleTime = 0.4f;

    private Button m_btnBkg;
    private RectTransform m_tfEffect, m_goTitle;
    private SceneObject m_goImage, m_goItem, m_goText;
    private ZorText m_textDesc, m_textName;
    private Image m_imgIcon;
    private GameTimer? m_showGameTimer, m_onceGameTimer;
    /// <summary>
    /// m_flyTrf is null until the flight starts, which makes it the flag for OnUpdate and for
    /// repeated calls of FlyToButton.
    /// </summary>
    private Transform? m_flyTrf, m_target;
    private Vector3 m_beginPos;
    private float m_beginTime, m_endTime, m_targetScale;
    private FuncOpenConfig? m_cfgCache;

    public override bool IsSpecialAlphaUI() => true;

    public override bool NeedBlur() => true;

    public void InitUI(FuncType type)
    {
        // Without a table entry the texts stay empty, and FlyToButton looks for the button of
        // function 0.
        m_cfgCache = FuncOpenCfgMgr.Instance.GetFuncOpenCfg((uint)type);
        m_textDesc.Text = m_cfgCache?.OpenTipsDesc ?? "";
        m_textName.Text = m_cfgCache?.FuncName ?? "";
        UICommonCfg.SetSprite(m_imgIcon, m_cfgCache?.FuncOpenIcon ?? "");
        // A further call replaces the running timers, so the wait starts again for the new
        // function.
        StopTimers();
        m_showGameTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("FuncOpenUIOnceIcon", c_reveal, () => ShowIcon(true));
        var seconds = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.FuncOpenTipsTime);
        m_onceGameTimer = GameTimerMgr.Instance.CreateUnscaleOnceTimer("FuncOpenUIOnce", seconds, FlyToButton);
    }

    protected override void BindMemberProperty()
    {
        m_btnBkg.Clicked.Add(FlyToButton);
        CreateUIEffect(c_raysEffect, m_tfEffect, m_tfEffect.SceneObject.GetOrAdd<UIEffectSortingLayer>());
        CreateUIEffect(c_burstEffect, m_tfEffect);
    }

    protected override void OnCreate()
    {
        AudioSys.GameMgr.PlayUISoundEffect(SysEffectSoundID.SysSoundFuncOpen);
        ShowIcon(false);
        // Read before the next line overwrites it: the title starts at the effect with no size and
        // moves to this place.
        var place = m_goTitle.AnchoredPosition;
        m_goTitle.AnchoredPosition = m_tfEffect.AnchoredPosition;
        m_goTitle.LocalScale = Vector3.Zero;
        Tweens.MoveAnchored(m_goTitle, place, c_titleTime).Eased(Ease.OutCubic);
        Tweens.Scale(m_goTitle, Vector3.One, c_titleTime).Eased(Ease.OutCubic);
    }

    protected override void OnUpdate()
    {
        if (m_flyTrf is null)
            return;

        var t = Math.Clamp((GameTime.unscaledTime - m_beginTime) / (m_endTime - m_beginTime), 0, 1);
        // Closes on arrival, or at once if there is no target.
        if (t >= 1 || m_target is not { } target)
        {
            Close();
            return;
        }

        // The target's position is read in each frame, so the icon also reaches a button that
        // moves meanwhile.
        m_flyTrf.Position = Vector3.Lerp(m_beginPos, target.Position, t);
        // Shrinks evenly from full size: with a target scale of 0.4, the icon is at 0.7 halfway.
        m_flyTrf.LocalScale = new Vector3(1 - (t * (1 - m_targetScale)));
    }

    protected override void OnDestroy()
    {
        // Stopped here too, so that no timer calls into a destroyed window. The event follows
        // however the window was closed.
        StopTimers();
        GameEvent.Get<IFuncOpenUI>().OnFuncOpenUIClose();
    }

    private void ShowIcon(bool isShown)
    {
        m_goImage.SetActive(isShown);
        m_goText.SetActive(isShown);
    }

    private void FlyToButton()
    {
        if (m_flyTrf is not null)
            return;

        StopTimers();
        // Flies to the button of the parent function, not of the unlocked one. Without such a
        // button there is no flight.
        m_target = FuncOpenMgr.Instance.GetTransform((FuncType)(m_cfgCache?.ParentFuncID ?? 0));
        if (m_target is null)
        {
            Close();
            return;
        }

        m_beginPos = m_goItem.Transform.Position;
        m_flyTrf = m_goItem.Transform;
        // Moved to the window's root, so that hiding the background's children can't hide the
        // icon. It keeps its place on the screen.
        m_flyTrf.SetParent(transform, keepWorld: true);

        // The button itself stays, so that a second tap doesn't reach the screen below.
        foreach (var part in m_btnBkg.Transform.Children)
            part.SceneObject.SetActive(false);

        m_beginTime = GameTime.unscaledTime;
        m_endTime = m_beginTime + ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.FuncOpenFlyTime);
        m_targetScale = ParamConfigMgr.Instance.GetFloatParam(FuncIdDef.FuncOpenFlyScale);
    }

    private void StopTimers()
    {
        GameTimerMgr.Instance.DestroyTimer(ref m_showGameTimer);
        GameTimerMgr.Instance.DestroyTimer(ref m_onceGameTimer);
    }
}
