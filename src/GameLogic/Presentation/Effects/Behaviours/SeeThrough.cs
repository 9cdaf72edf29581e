using Engine;

namespace Q9Game;

/// <summary>
/// Makes a button over the battlefield translucent while a teammate, the escorted cart, a boss or an elite is behind it. It belongs on the button's
/// ground, as a pale icon looks disabled.
/// </summary>
public sealed class SeeThrough : MeshEffect
{
    /// <summary>Change of the opacity in a second: fast away from whoever may strike from behind, and slowly back, which then goes unnoticed.</summary>
    private const float c_fadeOutSpeed = 4, c_fadeInSpeed = 1;

    [Transient] private float m_alpha = 1;

    /// <summary>Opacity while somebody is behind the button. Cards that have to be read meanwhile need more than the ground of a button.</summary>
    public float ClearAlpha { get; set; } = 0.4f;

    public override void ModifyMesh(MeshBuilder mesh)
    {
        foreach (ref var vertex in mesh.Vertices)
            vertex.Color = vertex.Color with { A = (byte)(vertex.Color.A * m_alpha) };
    }

    protected override void Update()
    {
        var target = IsHidingFighter() ? ClearAlpha : 1;
        var passed = Clock.UnscaledDeltaTime;
        Set(ref m_alpha, m_alpha + Math.Clamp(target - m_alpha, -c_fadeOutSpeed * passed, c_fadeInSpeed * passed));
    }

    private bool IsHidingFighter()
    {
        var place = BattleView.GetPlace((RectTransform)Transform);
        foreach (var actor in ActorManager.Instance.Actors)
        {
            if (IsWatched(actor) && place.Intersect(BattleView.GetPlace(actor)) is { Width: > 0, Height: > 0 })
                return true;
        }

        return false;
    }

    private static bool IsWatched(GameActor actor) => actor.GetActorType() switch
    {
        ActorType.eGamePlayer => !actor.IsCtrlActor,
        ActorType.eEscortCar => true,
        _ => actor is GameMonster { BindEntity: { IsDied: false, IsAppear: false } } foe && (foe.IsBoss() || foe.IsElite()),
    };
}
