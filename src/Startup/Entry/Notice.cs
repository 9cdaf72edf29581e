using Engine;

namespace Q9Game;

/// <summary>A text in the middle of the screen, for errors before the game's windows are available.</summary>
internal sealed class Notice : Component
{
    public string Text { get; set; } = "";

    protected override void OnGui()
    {
        Gui.FlexibleSpace();
        using (Gui.Column())
        {
            Gui.FlexibleSpace();
            Gui.Label(Text);
            Gui.FlexibleSpace();
        }

        Gui.FlexibleSpace();
    }
}
