/*
 * Plates join through ActorNameAgent.Init, and LateUpdate has each visible one placed, turned and
 * scaled for the camera given to SetCurrCamera.
 */
using Engine;

namespace Q9Game;

/// <summary>Updates all name plates, which face the camera.</summary>
public static class ActorNameAgentPool
{
    private static readonly PerRun<List<ActorNameAgent>> s_listAgent = new(static () => []);
    private static Camera? s_currCamera;

    /// <summary>
    /// Includes hidden plates, and destroyed ones until the next LateUpdate that has a camera.
    /// </summary>
    public static int AgentCount => s_listAgent.Value.Count;

    public static void SetCurrCamera(Camera? camera) => s_currCamera = camera;

    public static void AddAgent(ActorNameAgent agent) => s_listAgent.Value.Add(agent);

    public static void LateUpdate()
    {
        // The last run's camera is destroyed.
        if (s_currCamera.OrNull() is not { } camera)
            return;

        // Destroy only marks a plate, so it is dropped here, before the loop, as a list can't
        // change while foreach walks it.
        s_listAgent.Value.RemoveAll(static agent => agent.IsDestroyed);
        foreach (var agent in s_listAgent.Value)
        {
            if (agent.Visible)
                agent.LateUpdate(camera);
        }
    }
}
