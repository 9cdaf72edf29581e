using Engine;
using ResDef;

namespace Q9Game;

/// <summary>The player's own figure. It has its habits, and answers a touch.</summary>
public sealed class HomeHero : UIWindowWidget
{
    private const string c_idle = "idle", c_greet = "greet";
    private const float c_shortestRest = 5, c_longestRest = 11;

    private static readonly string[] s_habits = ["look", "shoulder", "attack"];

    private SkeletonRenderer m_figureMale, m_figureFemale;
    private Button m_btnTouch;
    private float m_nextHabit;

    private static bool IsFemale => DataCenterSys.Instance.m_curPlayerData?.BodyType == RoleBodyType.ROLE_BODY_FEMALE;

    public void Greet() => Play(c_greet);

    protected override void BindMemberProperty()
    {
        m_btnTouch.Clicked.Add(Greet);
        m_figureMale.ClipEnded += _ => Play(c_idle);
        m_figureFemale.ClipEnded += _ => Play(c_idle);
    }

    protected override void RegisterEvent() => AddUIEvent(IActorLogicEvent_Event.OnMainPlayerChangeSex, Refresh);

    protected override void OnCreate() => Refresh();

    protected override void OnUpdate()
    {
        if (GameTime.time >= m_nextHabit) Play(s_habits[Random.Shared.Next(s_habits.Length)]);
    }

    private void Refresh()
    {
        m_figureMale.SceneObject.SetActive(!IsFemale);
        m_figureFemale.SceneObject.SetActive(IsFemale);
    }

    private void Play(string clip)
    {
        (IsFemale ? m_figureFemale : m_figureMale).Play(clip, fade: 0.25f);
        m_nextHabit = GameTime.time + c_shortestRest + (Random.Shared.NextSingle() * (c_longestRest - c_shortestRest));
    }
}
