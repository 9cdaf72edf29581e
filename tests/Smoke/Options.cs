namespace Smoke;

/// <summary>What the command line asks for.</summary>
/// <param name="Shots">Where pictures of the steps go.</param>
internal sealed record Options(string Goal, string? Shots = null, int Width = 0, int Height = 0)
{
    /// <returns>Null when it can't be understood.</returns>
    public static Options? Read(string[] args)
    {
        var options = new Options(Road.Goals[^1]);
        for (var i = 0; i < args.Length; i += 2)
        {
            var value = args.ElementAtOrDefault(i + 1);
            switch (args[i])
            {
                case "--to" when Road.Goals.Contains(value):
                    options = options with { Goal = value! };
                    break;
                case "--shots" when value is not null:
                    options = options with { Shots = value };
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
}
