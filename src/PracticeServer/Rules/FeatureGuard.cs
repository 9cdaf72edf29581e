namespace PracticeServer;

/// <summary>Keeps a fault of one feature from the others: it is reported, and the feature is left out.</summary>
public static class FeatureGuard
{
    /// <summary>The server that works on this thread, and hears of the faults.</summary>
    [ThreadStatic] private static GameServer? s_server;

    /// <summary>Reports the faults of the action's features to the server.</summary>
    public static void RunFor(GameServer server, Action action)
    {
        var outer = s_server;
        s_server = server;
        try
        {
            action();
        }
        finally
        {
            s_server = outer;
        }
    }

    /// <summary>A refusal ends the action, too, and is no fault: a save of a later version names things that this one doesn't know.</summary>
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Refusal)
        {
            // The record stays for the version that knows it.
        }
        catch (Exception e)
        {
            Report(e);
        }
    }

    /// <returns>The default value after a fault. A refusal passes.</returns>
    public static T? Try<T>(Func<T> ask)
    {
        try
        {
            return ask();
        }
        catch (Exception e) when (e is not Refusal)
        {
            Report(e);
            return default;
        }
    }

    /// <summary>Calls each feature. For hooks within a rule, which goes on with the records that it has: what a failed one has changed stays.</summary>
    public static void TryForEach(this IEnumerable<Feature> features, Action<Feature> ask)
    {
        foreach (var feature in features) Run(() => ask(feature));
    }

    /// <summary>Calls each feature, and takes back what a failed one has changed.</summary>
    public static void TryForEach(this IEnumerable<Feature> features, Player player, Action<Feature, Player> ask) =>
        features.TryForEach(feature => Rollback.Run(player.Server, () => ask(feature, player)));

    /// <summary>All that the features return.</summary>
    public static List<T> Gather<T>(this IEnumerable<Feature> features, Func<Feature, IEnumerable<T>> ask)
    {
        var all = new List<T>();
        features.TryForEach(feature => all.AddRange([.. ask(feature)]));
        return all;
    }

    /// <summary>Asks one after another.</summary>
    /// <returns>Null when none has an answer.</returns>
    public static T? FirstAnswer<T>(this IEnumerable<Feature> features, Func<Feature, T?> ask) where T : class =>
        features.Select(feature => Try(() => ask(feature))).FirstOrDefault(static answer => answer is not null);

    private static void Report(Exception fault)
    {
        if (s_server is { } server) server.Report(fault);
        else Console.Error.WriteLine(fault);
    }
}
