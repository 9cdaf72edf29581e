using System.Reflection;
using net;
using ProtoBase;

namespace PracticeServer;

/// <summary>Passes each request to the feature that handles it and builds the reply.</summary>
public static class RequestDispatcher
{
    /// <summary>
    /// FuncOpenRules comes first because others ask it what is unlocked. The PvP ladders are next: they settle last night's attacks before other
    /// features change the hero.
    /// </summary>
    public static Feature[] Features { get; } =
    [
        .. typeof(Feature).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
            .OrderBy(static type => (type != typeof(FuncOpenRules), !type.IsSubclassOf(typeof(LineupRules)), type.Name))
            .Select(static type => (Feature)Activator.CreateInstance(type)!),
    ];

    private static readonly Dictionary<int, (int Reply, Action<Player, ProtoBaseMessage, ProtoBaseMessage?> Rule)> s_rules =
        Features.SelectMany(static feature => feature.Handlers).ToDictionary();

    /// <summary>All but the festivals whose turn it isn't.</summary>
    public static IEnumerable<Feature> InSeason(Role role) => Features.Where(feature => feature.IsInSeason(role));

    /// <summary>Those of them that this player's game is told of.</summary>
    public static IEnumerable<Feature> ShownTo(Player player) => InSeason(player.Role).Where(feature => FeatureGuard.Try(() => feature.IsFor(player)));

    /// <summary>How much of a privilege the hero's cards and passes give him together.</summary>
    public static float Privilege(Role role, PrivilegeType type) =>
        Features.Gather(feature => feature.Privileges(role)).Where(privilege => privilege.Type == type).Sum(static privilege => privilege.Value);

    /// <returns>Null for a request that nobody waits on.</returns>
    public static CSPkg? Answer(Player player, CSPkg request)
    {
        FeatureGuard.Run(player.UpdateDay);
        var message = request.Body.Find(request.Head.Cmd);
        var (command, rule) = s_rules.GetValueOrDefault(request.Head.Cmd);
        if (rule is null) command = FindReplyCommand(message);
        var reply = command == 0 ? null : ReplyTo(request, command);
        var answer = reply?.Body.Find(command);
        if (rule is null)
        {
            if (answer is IReply refusal) refusal.Result.Ret = (int)RefusalReason.NoSuchThing;
            return reply;
        }

        RunOrRollBack(player, reply, () =>
        {
            var (save, mustBeSaved) = (player.Server.Save, answer is IReply && !IsAlwaysAnswered(message));
            RequestSanitizer.Clean(message!);
            if (mustBeSaved && save.HasUnsavedChanges) save.SaveOrRefuse();
            rule(player, message!, answer);
            if (player.DelayedReply is null) Connection.Check(reply);

            // What the player is told must be true even when the machine stops right after.
            if (mustBeSaved) save.SaveOrRefuse();
            else save.Save();
        });
        return reply;
    }

    /// <summary>Runs a rule; when it fails, nothing has happened and the reply says why.</summary>
    /// <returns>False when it has failed.</returns>
    public static bool RunOrRollBack(Player player, CSPkg? reply, Action rule) => RunOrRollBack(player, reply?.Body.Find(reply.Head.Cmd) as IReply, rule);

    /// <inheritdoc cref="RunOrRollBack(Player, CSPkg?, Action)"/>
    public static bool RunOrRollBack(Player player, IReply? reply, Action rule)
    {
        try
        {
            Rollback.Run(player.Server, rule);
            return true;
        }
        catch (Exception e)
        {
            player.DelayedReply = null;
            if (e is not Refusal) player.Server.Report(e);
            if (reply is not null) reply.Result.Ret = (int)((e as Refusal)?.Reason ?? RefusalReason.ServerFault);
            return false;
        }
    }

    /// <summary>Whether the request is handled even while the save file can't be written: login, logout, heartbeat and battle results.</summary>
    private static bool IsAlwaysAnswered(ProtoBaseMessage? request) =>
        request is CSActLoginReq or CSRoleLoginReq or CSActLogoutReq or CSHeatBeatReq or CSFinLevelReq;

    /// <summary>Builds an empty reply with error code ServerFault, sent when the real one can't be serialized.</summary>
    public static CSPkg MakeErrorReply(CSPkg reply)
    {
        var excuse = ReplyTo(reply, reply.Head.Cmd);
        if (excuse.Body.Find(reply.Head.Cmd) is IReply answer) answer.Result.Ret = (int)RefusalReason.ServerFault;
        return excuse;
    }

    private static CSPkg ReplyTo(CSPkg request, int command)
    {
        var reply = new CSPkg();
        reply.Head.create();
        reply.Head.Cmd = (ushort)command;
        reply.Head.Echo = request.Head.Echo;
        reply.Head.SvrTime = GameServer.Now;
        reply.Body.create(command);
        return reply;
    }

    /// <summary>A request and its reply have the same name but for the end.</summary>
    private static int FindReplyCommand(ProtoBaseMessage? request)
    {
        const string asks = "Req", answers = "Res";
        var name = request?.GetType().FullName;
        if (name is null || !name.EndsWith(asks, StringComparison.Ordinal)) return 0;
        return typeof(CSPkg).Assembly.GetType(name[..^asks.Length] + answers)?.GetCustomAttribute<MessageAttribute>()?.Command ?? 0;
    }
}
