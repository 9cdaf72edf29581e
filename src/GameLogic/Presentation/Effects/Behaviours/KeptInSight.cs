using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// A place on the field, one unit wide to each side, over which the battle's HUD turns clear: the round mark of a coming blow, or a goal. A fan has
/// several of them below it; lanes and rows do without, as they show on both sides of whatever lies over them.
/// </summary>
public sealed class KeptInSight : Component
{
    private static readonly List<KeptInSight> s_live = [];

    /// <summary>Where they are on the screen.</summary>
    public static IEnumerable<Rect> Places => s_live.Select(static kept => kept.Place);

    private Rect Place
    {
        get
        {
            var reach = new Vector3(1, 0, 1) * Transform.WorldScale;
            var low = BattleView.GetViewportPos(Transform.Position - reach);
            return new(low, BattleView.GetViewportPos(Transform.Position + reach) - low);
        }
    }

    protected override void OnEnable() => s_live.Add(this);

    protected override void OnDisable() => s_live.Remove(this);
}
