namespace Q9Game;

/// <summary>A button of the panel. Its label is asked for again after every click, as it may tell what the next one does.</summary>
public sealed class QuickGmButton(Func<string> name, Action action)
{
    public QuickGmButton(string name, Action action) : this(() => name, action)
    {
    }

    public QuickGmButton(string name, string gmText) : this(name, () => GmLine.Execute(gmText))
    {
    }

    public string Name => name();

    public void Action() => action();
}
