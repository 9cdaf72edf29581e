using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The player's own figure. It has its habits, and answers a touch.</summary>
public sealed class HomeHero : UIWindowWidget
{
    private const string c_greet = "greet";
    private const float c_scale = 270;
    private const float c_shortestRest = 5, c_longestRest = 11;

    private static readonly string[] s_habits = ["look", "shoulder", "attack"];

    [Child] private SceneObject m_goFigure;
    private Button m_btnTouch;
    private UIActorWidget m_figure = null!;
    private float m_nextHabit;

    /// <summary>Who has no weapon yet is lent one, as in battle; 0 for all others.</summary>
    public static uint LentWeapon => DataCenterSys.Instance.m_curPlayerData is { } player && player.EquipData.GetEquippedItemId(EquipPosDefine.EquipWeapon) == 0
        ? player.FashionData.GetShownWeapon((uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.InitEquipID))
        : 0;

    public void Greet() => Play(c_greet);

    protected override void BindMemberProperty()
    {
        m_btnTouch.Clicked.Add(Greet);
        m_figure = CreateWidget<UIActorWidget>(m_goFigure)!;
        m_figure.ChangeScale(c_scale);
    }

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
        if (GameTime.time >= m_nextHabit) Play(s_habits[Random.Shared.Next(s_habits.Length)]);
    }

    public void Refresh() => m_figure.UpdateMainPlayerModel(LentWeapon);

    private void Play(string state)
    {
        m_figure.UIActor.Animator?.MainAnimator?.Play(state);
        m_nextHabit = GameTime.time + c_shortestRest + (Random.Shared.NextSingle() * (c_longestRest - c_shortestRest));
    }
}
