namespace Gallery;

/// <summary>The command line's options.</summary>
/// <param name="Names">Pages and windows to show; all when empty.</param>
/// <param name="Shots">Folder for pictures of the pages. Without it, a window opens.</param>
/// <param name="Language">A language code such as "en"; empty for Chinese.</param>
internal sealed record Options(List<string> Names, string? Shots = null, int Width = 0, int Height = 0, string Language = "", bool HasNotch = false)
{
    /// <returns>Null when the arguments are invalid.</returns>
    public static Options? Read(string[] args)
    {
        var options = new Options([]);
        for (var i = 0; i < args.Length; i++)
        {
            switch (args[i])
            {
                case "--shots" when i + 1 < args.Length:
                    options = options with { Shots = args[++i] };
                    break;
                case "--size" when i + 1 < args.Length && args[i + 1].Split('x') is [var w, var h]
                    && int.TryParse(w, out var width) && int.TryParse(h, out var height):
                    options = options with { Width = width, Height = height };
                    i++;
                    break;
                case "--language" when i + 1 < args.Length:
                    options = options with { Language = args[++i] };
                    break;
                case "--notch":
                    options = options with { HasNotch = true };
                    break;
                case ['-', ..]:
                    return null;
                default:
                    options.Names.Add(args[i]);
                    break;
            }
        }

        return options;
    }
}
