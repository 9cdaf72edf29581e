using Engine;

namespace Q9Game;

/// <summary>Shows a text from a service. If it is only a web address, a tap opens that page in the system's browser.</summary>
public static class PageText
{
    /// <param name="address">Shown and linked if there is no text.</param>
    public static void Show(ZorText label, string? text, string? address = null)
    {
        var page = address;
        if (!string.IsNullOrEmpty(text))
            page = IsAddress(text) ? text : null;

        label.Text = page ?? text ?? "";
        label.CatchesPointer = page is not null;
        var button = label.SceneObject.GetOrAdd<Button>();
        button.Transition = Transition.None;
        button.Clicked.Clear();
        if (page is not null)
            button.Clicked.Add(() => App.OpenUrl(page));
    }

    private static bool IsAddress(string text) => text.StartsWith("http://", StringComparison.Ordinal) || text.StartsWith("https://", StringComparison.Ordinal);
}
