using Engine;

namespace Q9Game;

/// <summary>Lets what stands in a battle's scene cover the actors behind it, and be covered by those before it.</summary>
public sealed class SortByDepth : Component
{
    /// <summary>An actor before it may still have the place that he had behind it.</summary>
    private const int c_lag = (int)(ActorSortingHelper.DefaultIntervalZ * ActorSortingHelper.DefaultInterval);

    protected override void OnEnable()
    {
        if (Get<SortedComponent>() is not { } drawn) return;
        drawn.SortingLayer = SceneLayers.Actors;
        drawn.SortingOrder = ActorSortingHelper.GetBeginOrder(SceneObject) - c_lag;
    }
}
