using Engine;

namespace Q9Game;

/// <summary>A text in the middle of the screen, for errors before the game's windows are available.</summary>
internal sealed class Notice : Component
{
    private const float c_margin = 60;

    public string Text { get; set; } = "";

    protected override void OnGui()
    {
        // The background is light.
        Gui.Color = Color.Black;
        Gui.FlexibleSpace();
        Gui.Space(c_margin);
        using (Gui.Column())
        {
            Gui.FlexibleSpace();
            Gui.Label(Text);
            Gui.FlexibleSpace();
        }

        Gui.Space(c_margin);
        Gui.FlexibleSpace();
    }
}
