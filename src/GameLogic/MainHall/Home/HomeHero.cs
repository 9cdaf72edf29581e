using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The player's own figure. It has its habits, and answers a touch.</summary>
public sealed class HomeHero : UIWindowWidget
{
    private const string c_idle = "idle", c_greet = "greet";
    private const float c_scale = 270;
    private const float c_shortestRest = 5, c_longestRest = 11;

    private static readonly string[] s_habits = ["look", "shoulder", "attack"];

    [Child] private SceneObject m_goFigure;
    private Button m_btnTouch;
    private UIActorWidget m_figure = null!;
    private float m_nextHabit;

    /// <summary>None until it has come.</summary>
    private SkeletonRenderer? Figure => m_figure.UIActor.Display.GetModelGo(ModelType.MainModelType)?.Get<SkeletonRenderer>();

    public void Greet() => Play(c_greet);

    protected override void BindMemberProperty()
    {
        m_btnTouch.Clicked.Add(Greet);
        m_figure = CreateWidget<UIActorWidget>(m_goFigure)!;
        m_figure.ChangeScale(c_scale);
        m_figure.SetModelCreateCallBack(type =>
        {
            if (type == ModelType.MainModelType && Figure is { } figure) figure.ClipEnded += _ => figure.Play(c_idle);
        });
    }

    protected override void RegisterEvent()
    {
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerChangeSex, Refresh);
        AddUIEvent(IActorLogicEvent_Event.OnMainPlayerEquipChange, Refresh);
    }

    protected override void OnCreate() => Refresh();

    protected override void OnUpdate()
    {
        if (GameTime.time >= m_nextHabit) Play(s_habits[Random.Shared.Next(s_habits.Length)]);
    }

    private void Refresh()
    {
        if (DataCenterSys.Instance.m_curPlayerData is not { } player) return;
        var isArmed = player.EquipData.GetEquippedItemId(EquipPosDefine.EquipWeapon) != 0;

        // Who has no weapon yet is lent one in battle, too.
        m_figure.UpdateMainPlayerModel(isArmed ? 0 : (uint)ParamConfigMgr.Instance.GetIntParam(FuncIdDef.InitEquipID));
    }

    /// <summary>Over what the figure does by itself.</summary>
    private void Play(string clip)
    {
        Figure?.Play(clip, fade: 0.25f);
        m_nextHabit = GameTime.time + c_shortestRest + (Random.Shared.NextSingle() * (c_longestRest - c_shortestRest));
    }
}
