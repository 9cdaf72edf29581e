using Engine;

namespace Q9Game;

/// <summary>Sorts an object of a battle's scene among the actors by its depth.</summary>
public sealed class SortByDepth : Component
{
    /// <summary>Number of orders by which the object is drawn earlier, as an actor updates his own order only after he has moved that far.</summary>
    private const int c_lag = (int)(ActorSortingHelper.DefaultIntervalZ * ActorSortingHelper.DefaultInterval);

    protected override void OnEnable()
    {
        if (Get<SortedComponent>() is not { } drawn) return;
        drawn.SortingLayer = SceneLayers.Actors;
        drawn.SortingOrder = ActorSortingHelper.GetBeginOrder(SceneObject) - c_lag;
    }
}
