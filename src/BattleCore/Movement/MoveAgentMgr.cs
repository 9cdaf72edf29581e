/*
 * Keeps one list of agents per side, which a MoveAgent joins in its constructor and leaves in
 * Destroy.
 */
namespace BattleCore;

/// <summary>The move agents of a battle by side.</summary>
public sealed class MoveAgentMgr : BattleSystem
{
    private readonly Dictionary<ActorEntitySide, List<MoveAgent>> m_listAgent = [];

    public void AddAgent(MoveAgent agent)
    {
        if (!m_listAgent.TryGetValue(agent.BattleSide, out var list))
            m_listAgent.Add(agent.BattleSide, list = []);

        list.Add(agent);
    }

    /// <summary>
    /// Looks up the agent's current side, so it must be the same as when AddAgent ran.
    /// </summary>
    public void RmvAgent(MoveAgent agent) => FindListBySide(agent.BattleSide)?.Remove(agent);

    public List<MoveAgent>? FindListBySide(ActorEntitySide side) => m_listAgent.GetValueOrDefault(side);

    public override void OnDestroy() => m_listAgent.Clear();
}
