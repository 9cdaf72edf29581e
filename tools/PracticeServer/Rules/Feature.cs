using net;
using ProtoBase;

namespace PracticeServer.Rules;

/// <summary>
/// The rules of one feature, in a file of their own. A request without a rule is answered with the empty reply record that
/// belongs to it: all went well, nothing changed.
/// </summary>
public abstract class Feature
{
    internal Dictionary<int, (int Reply, Action<Player, ProtoBaseMessage, ProtoBaseMessage> Rule)> Rules { get; } = [];

    /// <summary>Sends what the game must know once a role is logged in.</summary>
    public virtual void OnRoleLogin(Player player)
    {
    }

    /// <param name="rule">Fills the reply. Throws a <see cref="Refusal"/> before it changes anything, if at all.</param>
    protected void On<TReq, TRes>(Action<Player, TReq, TRes> rule) where TReq : ProtoBaseMessage where TRes : ProtoBaseMessage =>
        Rules.Add(Command<TReq>.Id, (Command<TRes>.Id, (player, req, res) => rule(player, (TReq)req, (TRes)res)));
}
