using Engine;

namespace Q9Game;

/// <summary>Sorts an object of a battle's scene, such as a fir, among the actors by its depth.</summary>
public sealed class SortByDepth : Component
{
    /// <summary>Subtracted from the object's order. An actor's own order can be outdated by as much, since it isn't updated for small moves.</summary>
    private const int c_lag = (int)(ActorSortingHelper.DefaultIntervalZ * ActorSortingHelper.DefaultInterval);

    protected override void OnEnable()
    {
        if (Get<SortedComponent>() is not { } drawn)
            return;

        drawn.SortingLayer = SceneLayers.Actors;
        drawn.SortingOrder = ActorSortingHelper.GetBeginOrder(SceneObject) - c_lag;
    }
}
