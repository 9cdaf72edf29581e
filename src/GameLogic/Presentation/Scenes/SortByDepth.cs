using Engine;

namespace Q9Game;

/// <summary>Lets what stands in a battle's scene cover the actors behind it, and be covered by those before it.</summary>
public sealed class SortByDepth : Component
{
    protected override void OnEnable()
    {
        if (Get<SortedComponent>() is not { } drawn) return;
        drawn.SortingLayer = SceneLayers.Actors;
        drawn.SortingOrder = ActorSortingHelper.GetBeginOrder(SceneObject);
    }
}
