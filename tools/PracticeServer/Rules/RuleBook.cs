/*
 * Turns a request into its reply by finding the feature that registered a rule for the command,
 * building the reply packet and letting the rule fill it. A request without a rule gets an empty
 * reply whose type is found by name. Exceptions from a rule become result codes, so the game still
 * gets its answer.
 */
using System.Reflection;
using net;
using ProtoBase;

namespace PracticeServer.Rules;

/// <summary>Finds the answer to every request.</summary>
public sealed class RuleBook
{
    private readonly Feature[] m_features =
        [.. typeof(Feature).Assembly.GetTypes().Where(type => type.IsSubclassOf(typeof(Feature))).Select(type => (Feature)Activator.CreateInstance(type)!)];

    /// <returns>Null for a request that nobody waits on.</returns>
    public CSPkg? Answer(Player player, CSPkg request)
    {
        var message = request.Body.Find(request.Head.Cmd);
        // Where no feature knows the command, the default pair comes out, with command 0 and no
        // rule.
        var (command, rule) = m_features.Select(feature => feature.Rules.GetValueOrDefault(request.Head.Cmd)).FirstOrDefault(found => found.Rule is not null);
        if (rule is null) command = PlainReply(message);
        // Neither a rule nor a matching reply type was found, so there is nothing to send.
        if (command == 0) return null;

        var reply = new CSPkg();
        reply.Head.create();
        reply.Head.Cmd = (ushort)command;
        reply.Head.Echo = request.Head.Echo;
        reply.Head.SvrTime = (uint)DateTimeOffset.UtcNow.ToUnixTimeSeconds();
        reply.Body.create(command);
        var answer = reply.Body.Find(command)!;
        try
        {
            rule?.Invoke(player, message!, answer);
        }
        catch (Exception e)
        {
            // A Refusal is an expected outcome and isn't logged. Anything else is written to the
            // error stream and reported as ServerFault, if the reply has a result to carry it.
            if (e is not Refusal) Console.Error.WriteLine(e);
            if (answer is IReply { Result: var result }) result.Ret = (int)((e as Refusal)?.Reason ?? RefusalReason.ServerFault);
        }

        return reply;
    }

    public void OnRoleLogin(Player player)
    {
        foreach (var feature in m_features) feature.OnRoleLogin(player);
    }

    /// <summary>A request and its reply have the same name but for the end.</summary>
    private static int PlainReply(ProtoBaseMessage? request)
    {
        const string asks = "Req", answers = "Res";
        var name = request?.GetType().FullName;
        if (name is null || !name.EndsWith(asks, StringComparison.Ordinal)) return 0;
        // CSRoleRenameReq leads to CSRoleRenameRes, for example. A missing type or one without a
        // MessageAttribute gives 0, which Answer takes as no reply.
        return typeof(CSPkg).Assembly.GetType(name[..^asks.Length] + answers)?.GetCustomAttribute<MessageAttribute>()?.Command ?? 0;
    }
}
