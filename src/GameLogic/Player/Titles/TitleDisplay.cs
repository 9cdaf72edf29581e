using BattleCore;
using Engine;

namespace Q9Game;

/// <summary>A player's title over his head. It comes and goes, so that it doesn't hide the battle.</summary>
public sealed class TitleDisplay : ActorCmpt
{
    private const float c_overHead = 0.35f;

    private static readonly PerRun<RectTransform> s_titleRoot = new(static () =>
    {
        var root = (RectTransform)DResources.AllocGameObject("UI/PlayerTitleNode", UISys.Mgr.CanvasTrans)!.Transform;
        root.SetFirst();
        return root;
    });

    private SceneObject? m_go;
    private CanvasGroup? m_group;
    private Tween? m_ltDescr;
    private float m_showTime, m_intervalShowTime, m_titleFadeOutTime, m_titleFadeInTime, m_lastTime;
    private bool m_isShowing = true;

    protected override void Awake()
    {
        if (m_actor.BindEntity is not PlayerEntity player || HeadConfigMgr.Instance.GetTitleFrameCfg(player.GetTitleID) is not { } title) return;
        m_go = DResources.AllocGameObject("UI/PlayerTitleDisplay", s_titleRoot.Value)!;
        m_go.Transform.LocalScale = new(title.BattleScale);
        m_group = m_go.GetOrAdd<CanvasGroup>();
        PlayerTitleItem.ShowTitle(m_go.Transform.Find("m_imgTitle")!.Get<Image>()!, m_go.Transform.Find("m_imgTitle/m_textTitle")!.Get<Label>()!, title);
        (m_showTime, m_intervalShowTime) = (TimeOf(TitleParam.TitleShowTime), TimeOf(TitleParam.TitleIntermissionTime));
        (m_titleFadeOutTime, m_titleFadeInTime) = (TimeOf(TitleParam.TitleFadeOutTime), TimeOf(TitleParam.TitleFadeInTime));
        m_lastTime = GameTime.time;
        RequestLoopLateUpdate();
    }

    protected override void LateUpdate()
    {
        var pos = m_actor.Position;
        var head = m_actor.Display.GetHpBarHeight() - m_actor.BindEntity!.ConfigData.RuntimeWalkRadius.AsFloat();
        m_go!.Transform.Position = UISys.ConvertToUISpace(pos with { Z = pos.Z + head + c_overHead });
        if (GameTime.time < m_lastTime + (m_isShowing ? m_showTime : m_intervalShowTime)) return;
        m_lastTime = GameTime.time;
        m_ltDescr?.Cancel();
        m_ltDescr = m_isShowing ? Fade(1, 0, m_titleFadeOutTime) : Fade(0, 1, m_titleFadeInTime);
        m_isShowing = !m_isShowing;
    }

    protected override void OnDestroy()
    {
        m_ltDescr?.Cancel();
        DResources.DestroyObject(m_go);
    }

    private static float TimeOf(TitleParam param) => Math.Max(0, HeadConfigMgr.Instance.GetFloatParam(param));

    private Tween Fade(float from, float to, float seconds) => Tweens.Value(m_go, from, to, seconds, alpha => m_group!.Alpha = alpha);
}
