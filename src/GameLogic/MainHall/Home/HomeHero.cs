using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The hero on the home screen. He plays idle animations from time to time.</summary>
public sealed class HomeHero : UIWindowWidget
{
    /// <summary>Scales of the model. It is smaller on a mount, so that both fit.</summary>
    private const float c_scale = 270, c_ridersScale = 235;

    private const float c_minIdleTime = 5, c_maxIdleTime = 11;

    private static readonly string[] s_idleAnimations = ["greet", "look", "shoulder", "attack"];

    [Child] private SceneObject m_goFigure;
    private UIActorWidget m_figure = null!;
    private float m_nextIdleTime, m_titleHeight;
    private RectTransform? m_title;

    /// <summary>The weapon shown on a hero who wears none; 0 if he wears one.</summary>
    public static uint DefaultWeapon =>
        DataCenterSys.Instance.m_curPlayerData is { } player && player.EquipData.GetEquippedItemId(EquipPosDefine.EquipWeapon) == 0
            ? player.FashionData.GetShownWeapon((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.InitEquipID))
            : 0;

    /// <summary>Moves this title with the hero's head, which is higher on a mount.</summary>
    public void AttachTitle(RectTransform title)
    {
        m_title = title;
        m_titleHeight = title.AnchoredPosition.Y;
        Refresh();
    }

    public void Refresh()
    {
        m_figure.UpdateMainPlayerModel(DefaultWeapon);
        var horse = HorseSys.Instance;
        var body = DataCenterSys.Instance.m_curPlayerData?.BodyType;
        var seat = horse.GetDataMgr().IsRiding() && body is { } type ? ModelConfigMgr.Instance.GetHorseModelConfig(type, horse.GetCurHorseModelId()) : null;
        m_figure.ChangeScale(seat is null ? c_scale : c_ridersScale);
        if (m_title is not null)
            m_title.AnchoredPosition = m_title.AnchoredPosition with { Y = m_titleHeight + (seat?.UICHOffY ?? 0) };
    }

    protected override void BindMemberProperty() => m_figure = CreateWidget<UIActorWidget>(m_goFigure)!;

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerChangeSex, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
        AddUIEvent(IFaBaoNewUI_Event.FaBaoDataChange, Refresh);
        WatchUIEvents(Refresh, IFashionUI_Event.UpdateFashionData, IWingUI_Event.OnWingStateChange, IHorseLogic_Event.OnHorseRideStateChange);
    }

    protected override void OnCreate() => Refresh();

    protected override void OnUpdate()
    {
        if (GameTime.time < m_nextIdleTime)
            return;

        m_figure.UIActor.Animator?.MainAnimator?.Play(s_idleAnimations[GameRandom.Instance.Next(s_idleAnimations.Length)]);
        m_nextIdleTime = GameTime.time + c_minIdleTime + (GameRandom.Instance.NextSingle() * (c_maxIdleTime - c_minIdleTime));
    }
}
