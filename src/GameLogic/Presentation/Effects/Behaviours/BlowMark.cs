using System.Numerics;
using Engine;

namespace Q9Game;

/// <summary>
/// Says that an effect is the round mark of a coming blow, one unit wide to each side. The battle's HUD turns clear over it. A fan has several of them
/// below it; lanes and rows do without, as they show on both sides of whatever lies over them.
/// </summary>
public sealed class BlowMark : Component
{
    private static readonly List<BlowMark> s_live = [];

    /// <summary>Where the marks on the field are on the screen.</summary>
    public static IEnumerable<Rect> Places => s_live.Select(static mark => mark.Place);

    private Rect Place
    {
        get
        {
            var reach = new Vector3(1, 0, 1) * Transform.WorldScale;
            var low = ScreenEdge.GetViewportPos(Transform.Position - reach);
            return new(low, ScreenEdge.GetViewportPos(Transform.Position + reach) - low);
        }
    }

    protected override void OnEnable() => s_live.Add(this);

    protected override void OnDisable() => s_live.Remove(this);
}
