namespace Q9Game;

/// <summary>A button of the command panel. Its label is read again after each click, because some buttons switch between two actions.</summary>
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
