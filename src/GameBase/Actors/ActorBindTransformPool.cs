using Engine;

namespace Q9Game;

/// <summary>Updates all bindings between objects.</summary>
public static class ActorBindTransformPool
{
    private static readonly PerRun<List<ActorBindTransformAgent>> s_listTransform = new(static () => []);

    public static int BindCount => s_listTransform.Value.Count;

    public static ActorBindTransformAgent CreateBindTransform()
    {
        var agent = new ActorBindTransformAgent();
        s_listTransform.Value.Add(agent);
        return agent;
    }

    public static void DestroyBindTranform(ActorBindTransformAgent? agent)
    {
        if (agent is not null)
            s_listTransform.Value.Remove(agent);
    }

    /// <summary>Updates all bindings. Call it after everything else has moved in this frame.</summary>
    public static void LateLoop()
    {
        foreach (var agent in s_listTransform.Value)
            agent.LateUpdate();
    }
}
