namespace Engine;

/// <summary>Sends the events that clips have reached.</summary>
internal static class AnimEvents
{
    /// <summary>Passes the animation events to the object's IAnimEventHandler components and clears the list.</summary>
    public static void Send(SceneObject target, List<int> events)
    {
        for (var i = 0; i < events.Count; i++)
        {
            foreach (var component in target.Components)
            {
                if (component is IAnimEventHandler handler && !component.IsDestroyed)
                    Guard.Run((handler, Event: events[i]), static call => call.handler.OnAnimEventHandle(call.Event));
            }
        }

        events.Clear();
    }
}
