namespace Q9Game;

/// <summary>Keeps the player's own hero in sight: those who crowd before him are drawn behind him.</summary>
public sealed class CrowdOrderCmpt : ActorCmpt
{
    /// <summary>So many hide him. A boss does so alone.</summary>
    private const int c_crowd = 3;

    /// <summary>How far aside and how near the viewer they may stand to cover him, in units.</summary>
    private const float c_aside = 0.9f, c_before = 1.8f;

    private readonly List<GameActor> m_monsters = [];

    protected override void Awake() => RequestLoopLateUpdate();

    protected override void LateUpdate()
    {
        m_monsters.Clear();
        ActorManager.Instance.GetActorsByType(ActorType.eMonster, m_monsters);
        var (count, order) = (0, ActorSortingHelper.GetBeginOrder(m_actor));
        var highest = order;
        foreach (var monster in m_monsters)
        {
            var (aside, before) = (MathF.Abs(monster.Position.X - m_actor.Position.X), m_actor.Position.Z - monster.Position.Z);
            if (aside > c_aside || before is <= 0 or > c_before) continue;
            count += monster.IsBoss() ? c_crowd : 1;
            highest = Math.Max(highest, monster.Display.SortingOrder + 1);
        }

        ActorSortingHelper.SetOrder(m_actor, count < c_crowd ? order : highest);
    }
}
