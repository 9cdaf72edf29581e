namespace PracticeServer;

/// <summary>Isolates features from each other: the exception of one is reported, and the others go on.</summary>
public static class FeatureGuard
{
    /// <summary>Runs the action and reports its exception. A refusal isn't reported: saves of later versions hold ids that this one doesn't know.</summary>
    public static void Run(Action action)
    {
        try
        {
            action();
        }
        catch (Refusal)
        {
            // The record is kept for the version that knows these ids.
        }
        catch (Exception e)
        {
            Report(e);
        }
    }

    /// <returns>The action's result; the default value after an exception. A refusal is thrown on.</returns>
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

    /// <summary>
    /// Calls each feature. The changes of a failed one stay, because a rollback would replace the records that the running request handler still uses.
    /// </summary>
    public static void TryForEach(this IEnumerable<Feature> features, Action<Feature> ask)
    {
        foreach (var feature in features)
            Run(() => ask(feature));
    }

    /// <summary>Calls each feature, and rolls back the changes of a failed one.</summary>
    public static void TryForEach(this IEnumerable<Feature> features, Player player, Action<Feature, Player> ask) =>
        features.TryForEach(feature => Rollback.Run(player.Server, () => ask(feature, player)));

    /// <summary>The results of all features in one list.</summary>
    public static List<T> Gather<T>(this IEnumerable<Feature> features, Func<Feature, IEnumerable<T>> ask)
    {
        var all = new List<T>();
        features.TryForEach(feature => all.AddRange([.. ask(feature)]));
        return all;
    }

    /// <summary>Asks the features in turn until one has an answer.</summary>
    /// <returns>Null when none has an answer.</returns>
    public static T? FirstAnswer<T>(this IEnumerable<Feature> features, Func<Feature, T?> ask) where T : class =>
        features.Select(feature => Try(() => ask(feature))).FirstOrDefault(static answer => answer is not null);

    private static void Report(Exception fault)
    {
        if (GameServer.Current is { } server)
            server.Report(fault);
        else
            Console.Error.WriteLine(fault);
    }
}
