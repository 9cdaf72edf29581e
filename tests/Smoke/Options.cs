namespace Smoke;

/// <summary>What the command line asks for.</summary>
/// <param name="Shots">Where pictures of the way go.</param>
/// <param name="Data">Holds what the player has, and keeps it; without it he has never been here.</param>
/// <param name="HasOutages">The server fails at every stop.</param>
/// <param name="Tour">The file that says what the hero does once he is at home.</param>
internal sealed record Options(
    string Goal, string? Shots = null, string? Data = null, int Width = 0, int Height = 0, bool HasOutages = false, string? Tour = null)
{
    /// <summary>The address of a practice server that runs apart. There the hero is a guest, with another name.</summary>
    public string? Server { get; init; }

    /// <summary>Plays at random once the hero is at home.</summary>
    public MonkeyPlan? Monkey { get; init; }

    /// <summary>Of the tone that the microphone hears; without one it is the machine's.</summary>
    public int? Pitch { get; init; }

    /// <returns>Null when it can't be understood.</returns>
    public static Options? Read(string[] args)
    {
        var options = new Options(Road.Goals[^1]);
        for (var i = 0; i < args.Length; i++)
        {
            if (args[i] == "--outages")
            {
                options = options with { HasOutages = true };
                continue;
            }

            if (args[i] == "--developer")
            {
                ZorGame.GameCoreConfig.DeveloperTools = true;
                continue;
            }

            var value = args.ElementAtOrDefault(++i);
            switch (args[i - 1])
            {
                case "--to" when Road.Goals.Contains(value):
                    options = options with { Goal = value! };
                    break;
                case "--shots" when value is not null:
                    options = options with { Shots = value };
                    break;
                case "--tour" when File.Exists(value):
                    options = options with { Goal = "role", Tour = value };
                    args = [.. args, .. StartOf(value)];
                    break;
                case "--set" when value is not null:
                    Q9Game.BaseConfigInfo.ReadCommandLine(["--set", value]);
                    break;
                case "--microphone" when int.TryParse(value, out var pitch):
                    options = options with { Pitch = pitch };
                    break;
                case "--server" when value is not null:
                    options = options with { Server = value };
                    break;
                case "--monkey" when MonkeyPlan.Read(value) is { } plan:
                    options = options with { Goal = "role", Monkey = plan };
                    break;
                case "--data" when value is not null:
                    options = options with { Data = value };
                    break;
                case "--size" when value?.Split('x') is [var w, var h] && int.TryParse(w, out var width) && int.TryParse(h, out var height):
                    options = options with { Width = width, Height = height };
                    break;
                default:
                    return null;
            }
        }

        return options;
    }

    /// <summary>A tour may bring options of its own.</summary>
    private static IEnumerable<string> StartOf(string tour) =>
        File.ReadLines(tour).Where(static line => line.StartsWith("start ", StringComparison.Ordinal)).SelectMany(static line => line.Split(' ').Skip(1));
}
