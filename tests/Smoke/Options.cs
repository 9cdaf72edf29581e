namespace Smoke;

/// <summary>Options of the command line.</summary>
/// <param name="Shots">Folder for screenshots.</param>
/// <param name="Data">Folder with the save data, which is kept. Without it the game starts as newly installed.</param>
/// <param name="HasOutages">Stops the server once on each screen of the startup.</param>
/// <param name="Tour">File with the commands to run on the home screen.</param>
internal sealed record Options(
    string Goal, string? Shots = null, string? Data = null, int Width = 0, int Height = 0, bool HasOutages = false, string? Tour = null)
{
    /// <summary>Address of a practice server in another process. The hero has another name there.</summary>
    public string? Server { get; init; }

    /// <summary>Whether the hero is a man. Otherwise she is a woman.</summary>
    public bool IsMan { get; init; }

    /// <summary>Random play after the startup.</summary>
    public MonkeyPlan? Monkey { get; init; }

    /// <summary>Whether the game runs in real time, not by a <see cref="FrameClock"/>. Needed with anything that has a clock of its own.</summary>
    public bool IsInRealTime
    {
        get => field || Server is not null || HasOutages;
        init;
    }

    /// <summary>Frequency of the simulated microphone's tone in Hz; null uses the real microphone.</summary>
    public int? Pitch { get; init; }

    /// <returns>Null if the arguments are invalid.</returns>
    public static Options? Read(string[] args)
    {
        var options = new Options(StartupFlow.Goals[^1]);
        for (var i = 0; i < args.Length; i++)
        {
            if (args[i] == "--outages")
            {
                options = options with { HasOutages = true };
                continue;
            }

            if (args[i] == "--real-time")
            {
                options = options with { IsInRealTime = true };
                continue;
            }

            if (args[i] == "--man")
            {
                options = options with { IsMan = true };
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
                case "--to" when StartupFlow.Goals.Contains(value):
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
