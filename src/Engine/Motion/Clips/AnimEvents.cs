namespace Engine;

internal static class AnimEvents
{
    /// <summary>Tells the object's components what its clips called out, and empties the list.</summary>
    public static void Send(SceneObject target, List<int> events)
    {
        for (var i = 0; i < events.Count; i++)
        {
            foreach (var component in target.Components)
            {
                if (component is IAnimEventHandler handler && !component.IsDestroyed)
                {
                    Guard.Run((handler, Event: events[i]), static call => call.handler.OnAnimEventHandle(call.Event));
                }
            }
        }

        events.Clear();
    }
}
