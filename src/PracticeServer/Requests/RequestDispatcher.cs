using System.Reflection;
using net;
using ProtoBase;

namespace PracticeServer;

/// <summary>Passes each request to the feature that handles it and builds the reply.</summary>
public static class RequestDispatcher
{
    /// <summary>
    /// FuncOpenRules comes first because others ask it what is unlocked. The PvP ladders are next: they settle last night's attacks before other
    /// features change the hero. LevelRules comes last: at login it may reward a battle, and the client shows as new what it hasn't been told before.
    /// </summary>
    public static Feature[] Features { get; } =
    [
        .. typeof(Feature).Assembly.GetTypes().Where(static type => type.IsSubclassOf(typeof(Feature)) && !type.IsAbstract)
            .OrderBy(static type => (type != typeof(FuncOpenRules), !type.IsSubclassOf(typeof(LineupRules)), type == typeof(LevelRules), type.Name))
            .Select(static type => (Feature)Activator.CreateInstance(type)!),
    ];

    private static readonly Dictionary<int, (int Reply, Action<Player, ProtoBaseMessage, ProtoBaseMessage?> Rule)> s_rules =
        Features.SelectMany(static feature => feature.Handlers).ToDictionary();

    /// <summary>All features but the festivals that are out of season.</summary>
    public static IEnumerable<Feature> InSeason(Role role) => Features.Where(feature => feature.IsInSeason(role));

    /// <summary>The features in season that are offered to this player.</summary>
    public static IEnumerable<Feature> ShownTo(Player player) => InSeason(player.Role).Where(feature => FeatureGuard.Try(() => feature.IsFor(player)));

    /// <summary>The sum of a privilege over all features.</summary>
    public static float Privilege(Role role, PrivilegeType type) =>
        Features.Gather(feature => feature.Privileges(role)).Where(privilege => privilege.Type == type).Sum(static privilege => privilege.Value);

    /// <returns>The reply; null for a request that has none.</returns>
    public static CSPkg? Answer(Player player, CSPkg request)
    {
        FeatureGuard.Run(player.UpdateDay);
        var message = request.Body.Find(request.Head.Cmd);
        var (command, rule) = s_rules.GetValueOrDefault(request.Head.Cmd);
        if (rule is null)
            command = FindReplyCommand(message);

        var reply = command == 0 ? null : ReplyTo(request, command);
        var answer = reply?.Body.Find(command);
        if (rule is null)
        {
            if (answer is IReply refusal)
                refusal.Result.Ret = (int)RefusalReason.NoSuchThing;

            return reply;
        }

        RunOrRollBack(player, reply, () =>
        {
            var save = player.Server.Save;
            var mustBeSaved = answer is IReply && !IsAlwaysAnswered(message);
            RequestSanitizer.Clean(message!);
            if (mustBeSaved && save.HasUnsavedChanges)
                save.SaveOrRefuse();

            rule(player, message!, answer);
            if (player.DelayedReply is null)
                Connection.Check(reply);

            // Saved before the reply is sent, so that nothing confirmed can be lost in a crash.
            if (mustBeSaved)
                save.SaveOrRefuse();
            else
                save.Save();
        });
        return reply;
    }

    /// <summary>Runs a handler. When it fails, its changes are rolled back and the reply carries the reason.</summary>
    /// <returns>False when it has failed.</returns>
    public static bool RunOrRollBack(Player player, CSPkg? reply, Action rule) => RunOrRollBack(player, reply?.Body.Find(reply.Head.Cmd) as IReply, rule);

    /// <inheritdoc cref="RunOrRollBack(Player, CSPkg?, Action)"/>
    public static bool RunOrRollBack(Player player, IReply? reply, Action rule)
    {
        try
        {
            Bots.AdaptTo(player);
            Rollback.Run(player.Server, rule);
            return true;
        }
        catch (Exception e)
        {
            player.DelayedReply = null;
            if (e is not Refusal)
                player.Server.Report(e);

            if (reply is not null)
                (e as Refusal ?? new(RefusalReason.ServerFault)).FillResult(reply.Result);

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
        if (excuse.Body.Find(reply.Head.Cmd) is IReply answer)
            answer.Result.Ret = (int)RefusalReason.ServerFault;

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

    /// <summary>Finds the reply by its name, which is the request's with another ending.</summary>
    private static int FindReplyCommand(ProtoBaseMessage? request)
    {
        const string asks = "Req", answers = "Res";
        var name = request?.GetType().FullName;
        if (name is null || !name.EndsWith(asks, StringComparison.Ordinal))
            return 0;

        return typeof(CSPkg).Assembly.GetType(name[..^asks.Length] + answers)?.GetCustomAttribute<MessageAttribute>()?.Command ?? 0;
    }
}
