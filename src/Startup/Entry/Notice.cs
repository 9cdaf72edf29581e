using Engine;

namespace Q9Game;

/// <summary>Words in the middle of the screen, for when nothing else can be shown.</summary>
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
